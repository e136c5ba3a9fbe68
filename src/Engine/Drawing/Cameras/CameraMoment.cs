namespace Quorin.Engine;

public enum CameraMoment { BeforeCulling, BeforeRendering, AfterRendering }
