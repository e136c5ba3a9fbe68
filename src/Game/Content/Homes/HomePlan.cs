namespace Quorin;

/// <summary>A house on land that can be entered. Its floor is at 0, its door looks along Z, and X points to the left of whoever comes in.</summary>
/// <param name="Height">Of the walls; the roof rises above them.</param>
public sealed record HomePlan(string Name, float Width, float Depth, float Height, Colour Walls, Colour Roof)
{
    public const float Thick = 0.2f, DoorWidth = 1.1f, DoorHeight = 2.1f, Pane = 1;

    /// <summary>Thatch, or snow; the roof's own colour without.</summary>
    public Colour? Cover { get; init; }

    public Colour Inside { get; init; } = Palette.Wood;
    public Colour Curtains { get; init; } = Palette.FadedRed;

    /// <summary>Where the middle of the floor is on the landmark that carries it.</summary>
    public Vector3 On { get; init; }

    /// <summary>It stands on the ground, which has to be even there.</summary>
    public bool NeedsGround { get; init; }

    public bool HasWreath { get; init; }

    public required HomeThing[] Things { get; init; }

    /// <summary>What whoever comes in may take along.</summary>
    public required HomeFind[] Finds { get; init; }

    /// <summary>Where a treasure chest stands and a letter lies, if the island has one for this house.</summary>
    public HomeSpot Chest { get; init; }
    public HomeSpot Letter { get; init; }

    public HomeSpot[] Lamps { get; init; } = [];

    public float Peak => Height + Width * 0.45f;
    public float Half => MathF.Sqrt(Width * Width + Depth * Depth) / 2;

    /// <summary>The middle of a window above the floor.</summary>
    public float Windows => Height * 0.58f;

    /// <summary>Front, back and sides, each seen from outside.</summary>
    public IEnumerable<HomeWall> WallsAround()
    {
        var pane = Windows - Pane / 2;
        HomeGap door = new(-DoorWidth / 2, DoorWidth / 2, 0, DoorHeight), middle = new(-Pane / 2, Pane / 2, pane, pane + Pane);
        var aside = Width * 0.29f;
        // A narrow front has room for its door alone.
        yield return new(0, Width, (Depth - Thick) / 2, true, Width < 4 ? [door] : [middle.Moved(-aside), door, middle.Moved(aside)]);
        yield return new(180, Width, (Depth - Thick) / 2, true, []);
        foreach (var yaw in (int[])[90, 270]) yield return new(yaw, Depth - 2 * Thick, (Width - Thick) / 2, false, [middle]);
    }

    /// <summary>Whether a place, counted from the middle of a house that is turned so, is under its floor or a step beside it.</summary>
    public bool IsOver(Vector2 place, float yaw)
    {
        const float beside = 1.1f;
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(yaw));
        return MathF.Abs(place.X * cos - place.Y * sin) < Width / 2 + beside && MathF.Abs(place.X * sin + place.Y * cos) < Depth / 2 + beside;
    }

    /// <summary>Below the roof, so far from the middle.</summary>
    public float RoofAt(float aside) => Peak - MathF.Abs(aside) * (Peak - Height) / (Width / 2);
}

/// <summary>A piece of furniture, known from the raft.</summary>
public readonly record struct HomeThing(BuildItemId Kind, float X, float Z, float Yaw = 0, float Up = 0);

public readonly record struct HomeSpot(float X, float Up, float Z, float Yaw = 0);

public readonly record struct HomeFind(ItemType Item, float X, float Up, float Z);

/// <summary>A door or a window, along a wall and above the floor.</summary>
public readonly record struct HomeGap(float From, float To, float Low, float High)
{
    public HomeGap Moved(float along) => this with { From = From + along, To = To + along };
}

/// <param name="Yaw">Where it looks.</param>
/// <param name="Away">From the middle of the house to the middle of the wall.</param>
/// <param name="IsGable">It reaches up to the ridge.</param>
public sealed record HomeWall(float Yaw, float Length, float Away, bool IsGable, HomeGap[] Gaps)
{
    /// <summary>What remains around doors and windows. Pieces of gables end at the roof.</summary>
    public IEnumerable<HomeGap> Pieces(HomePlan home)
    {
        float[] cuts = [.. Gaps.SelectMany(static gap => new[] { gap.From, gap.To }).Append(-Length / 2).Append(0).Append(Length / 2).Distinct().Order()];
        foreach (var (from, to) in cuts.Zip(cuts.Skip(1)))
        {
            var middle = (from + to) / 2;
            var top = IsGable ? MathF.Max(home.RoofAt(from), home.RoofAt(to)) : home.Height;
            var low = 0f;
            foreach (var gap in Gaps)
            {
                if (middle < gap.From || middle > gap.To) continue;

                if (gap.Low > 0) yield return new(from, to, 0, gap.Low);
                low = gap.High;
            }
            yield return new(from, to, low, top);
        }
    }
}
