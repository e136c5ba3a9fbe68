namespace Quorin.Engine;

/// <summary>Items in a tree of boxes. A box has some margin, so that small moves cost nothing.</summary>
sealed class BoundsTree<T>(float margin)
{
    const int None = -1;

    struct Node
    {
        public Bounds Bounds;
        public int Parent, Left, Right;
        public T Item;

        public readonly bool IsLeaf => Left == None;
    }

    Node[] nodes = new Node[4];
    int used;
    int free = None;
    int root = None;

    public bool IsEmpty => root == None;
    public Bounds Bounds => IsEmpty ? default : nodes[root].Bounds;

    public int Add(T item, in Bounds bounds)
    {
        var leaf = Take();
        nodes[leaf] = new Node { Bounds = bounds.Grown(new Vector3(margin)), Parent = None, Left = None, Right = None, Item = item };
        Insert(leaf);
        return leaf;
    }

    public void Move(int leaf, in Bounds bounds)
    {
        ref var held = ref nodes[leaf].Bounds;
        var isTight = held.Exposure <= bounds.Grown(new Vector3(2 * margin)).Exposure;
        if (isTight && held.Contains(bounds)) return;

        Detach(leaf);
        nodes[leaf].Bounds = bounds.Grown(new Vector3(margin));
        Insert(leaf);
    }

    public void Remove(int leaf)
    {
        Detach(leaf);
        Release(leaf);
    }

    public void Visit<TVisitor>(ref TVisitor visitor) where TVisitor : IBoundsVisitor<T>, allows ref struct
    {
        if (root != None) Visit(root, ref visitor);
    }

    void Visit<TVisitor>(int at, ref TVisitor visitor) where TVisitor : IBoundsVisitor<T>, allows ref struct
    {
        while (visitor.Enters(nodes[at].Bounds))
        {
            if (nodes[at].IsLeaf)
            {
                visitor.Visit(nodes[at].Item);
                return;
            }
            Visit(nodes[at].Left, ref visitor);
            at = nodes[at].Right;
        }
    }

    void Insert(int leaf)
    {
        if (root == None)
        {
            root = leaf;
            return;
        }

        var sibling = BestSibling(nodes[leaf].Bounds);
        var above = nodes[sibling].Parent;
        var joint = Take();
        nodes[joint] = new Node { Bounds = nodes[sibling].Bounds.With(nodes[leaf].Bounds), Parent = above, Left = sibling, Right = leaf, Item = default! };
        nodes[sibling].Parent = nodes[leaf].Parent = joint;
        Replace(above, sibling, joint);
        Refit(above);
    }

    /// <summary>Descends to where the new box makes the tree grow least.</summary>
    int BestSibling(in Bounds added)
    {
        var at = root;
        while (!nodes[at].IsLeaf)
        {
            ref var node = ref nodes[at];
            var joined = node.Bounds.With(added).Exposure;
            var growthAbove = joined - node.Bounds.Exposure;
            var left = growthAbove + CostBelow(node.Left, added);
            var right = growthAbove + CostBelow(node.Right, added);
            if (joined < left && joined < right) return at;

            at = left < right ? node.Left : node.Right;
        }
        return at;
    }

    float CostBelow(int child, in Bounds added)
    {
        ref var node = ref nodes[child];
        var joined = node.Bounds.With(added).Exposure;
        return node.IsLeaf ? joined : joined - node.Bounds.Exposure;
    }

    void Detach(int leaf)
    {
        if (leaf == root)
        {
            root = None;
            return;
        }

        var joint = nodes[leaf].Parent;
        var above = nodes[joint].Parent;
        var sibling = nodes[joint].Left == leaf ? nodes[joint].Right : nodes[joint].Left;
        nodes[sibling].Parent = above;
        nodes[leaf].Parent = None;
        Replace(above, joint, sibling);
        Release(joint);
        Refit(above);
    }

    void Replace(int parent, int old, int with)
    {
        if (parent == None) root = with;
        else if (nodes[parent].Left == old) nodes[parent].Left = with;
        else nodes[parent].Right = with;
    }

    void Refit(int at)
    {
        for (; at != None; at = nodes[at].Parent)
            nodes[at].Bounds = nodes[nodes[at].Left].Bounds.With(nodes[nodes[at].Right].Bounds);
    }

    int Take()
    {
        if (free != None)
        {
            var reused = free;
            free = nodes[reused].Parent;
            return reused;
        }
        if (used == nodes.Length) Array.Resize(ref nodes, used * 2);
        return used++;
    }

    void Release(int node)
    {
        nodes[node] = new Node { Parent = free, Left = None, Right = None, Item = default! };
        free = node;
    }
}
