namespace Tessaroon.Client;

/// <summary>Explains the items that talents cost.</summary>
public sealed class TalentItemTipsScript : Component
{
    [Placeholder] public void OnOpen(Vector2 point) { }

    [Placeholder] public void OnClose() { }
}
