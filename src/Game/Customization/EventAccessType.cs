namespace Quorin;

/// <summary>The holiday during which something can be had.</summary>
public enum EventAccessType { None, Halloween, Christmas }
