namespace Quorin.UI.Windows.Puzzle.OneLine;

public enum PointVertexStatus { Normal, Success, Error }
