namespace Tessaroon.Config;

/// <summary>Says what the cells of a column name. An empty text and a number below 1 name nothing.</summary>
[AttributeUsage(AttributeTargets.Field)]
public abstract class LinkAttribute : Attribute;
