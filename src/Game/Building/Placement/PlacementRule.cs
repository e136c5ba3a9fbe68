namespace Quorin;

/// <summary>What stands in the way of one kind of ghost.</summary>
public sealed record PlacementRule(KindSet BlockedBy)
{
    public bool ByPlayers { get; init; } = true;
    public bool ByPickables { get; init; }

    /// <summary>These are in the way only where the ghost itself would stand.</summary>
    public KindSet BlockedInPlaceBy { get; init; }

    /// <summary>Even there, a piece that is turned another way is not in the way.</summary>
    public bool UnlessTurned { get; init; }

    /// <summary>These are in the way only on the ghost's own storey.</summary>
    public KindSet BlockedOnLevelBy { get; init; }

    /// <summary>What already falls is no longer in the way.</summary>
    public bool IgnoresRemoved { get; init; }

    /// <summary>Pieces that the ghost has to touch: how many at least and at most.</summary>
    public Contact? Touching { get; init; }

    public sealed record Contact(KindSet Kinds, int AtLeast, int AtMost)
    {
        /// <summary>Where the ghost touches nothing at all it may stand.</summary>
        public bool OrNothing { get; init; } = true;

        /// <summary>Pieces that only reach in from the next cell do not count.</summary>
        public bool InCellOnly { get; init; }

        /// <summary>What the player hears when the ghost touches more of them.</summary>
        public Obstacle TooMany { get; init; } = Obstacle.Piece;
    }
}
