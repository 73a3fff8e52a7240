namespace Tessaroon.Client;

/// <summary>Explains the items that talents cost.</summary>
public sealed class TalentItemTipsScript : Component
{
    public void OnOpen(Vector2 point) { }

    public void OnClose() { }
}
