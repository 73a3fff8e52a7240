namespace Tessaroon.Art;

/// <summary>
/// Puts the pictures of a kit into a set of the <see cref="Catalogue"/>: on a class those in its public fields, on a static member those
/// that it gives. Several kits may share a set, and one may be in several.
/// </summary>
/// <param name="name">Sets that the game asks for by icon type bear that type's name. Without one, the member gives whole sets.</param>
[AttributeUsage(AttributeTargets.Class | AttributeTargets.Field | AttributeTargets.Property | AttributeTargets.Method, AllowMultiple = true)]
public sealed class PictureSetAttribute(string? name = null) : Attribute
{
    public string? Name => name;
}
