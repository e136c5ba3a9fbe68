namespace Quorin;

/// <summary>Pages of the recipe windows: recipes that anybody knows, and those that blueprints teach.</summary>
public enum ArtifactWindowPageType { None, Main, Receipt }
