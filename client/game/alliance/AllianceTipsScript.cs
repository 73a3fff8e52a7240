namespace Tessaroon.Client;

/// <summary>Explains a figure of an alliance.</summary>
public sealed class AllianceTipsScript : Component
{
    [Placeholder] public void InitTip(string title, string desc, Vector2 point) { }
}
