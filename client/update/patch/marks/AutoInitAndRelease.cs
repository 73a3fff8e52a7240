namespace hpx;

/// <summary>This class's static Init runs when the patch's slots are filled, and its Release before they are emptied.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class AutoInitAndRelease : Attribute;
