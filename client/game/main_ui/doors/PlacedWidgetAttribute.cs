namespace Tessaroon.Client;

/// <summary>Puts a feature's own template into a place of the main interface. It shows, hides and fills itself.</summary>
/// <param name="template">Below the folder of views. Its root fills the place.</param>
[AttributeUsage(AttributeTargets.Class, AllowMultiple = true, Inherited = false)]
public sealed class PlacedWidgetAttribute(MainPlace place, string template) : Attribute
{
    public MainPlace Place => place;
    public string Template => template;
}
