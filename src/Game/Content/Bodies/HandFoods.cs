namespace Quorin;

/// <summary>The meals a player can have in his hand.</summary>
static class HandFoods
{
    public static void Add(SceneObject hand)
    {
        foreach (var kind in FoodTable.Kinds)
        {
            var meal = kind.Make();
            meal.Kind = kind;
            var place = new SceneObject(meal.GetType().Name, hand) { Layer = Layers.FirstPerson, Active = false };
            place.Add(meal);
            Grasp.Fit(new SceneObject("Look", place) { Layer = Layers.FirstPerson }.Add(new MeshRenderer { CastsShadow = false }), kind.Look);
        }
        hand.Add<HandGoods>();
    }
}
