namespace Tessaroon.Engine;

/// <summary>An attribute, or the child element that stands for one and holds its records.</summary>
internal sealed record Setting(string Name, string Value, Place Place, Element? Body = null);
