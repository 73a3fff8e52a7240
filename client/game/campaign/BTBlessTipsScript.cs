namespace Tessaroon.Client;

/// <summary>Lists the blessings of the tower.</summary>
public sealed class BTBlessTipsScript : Component
{
    public void InitBTBlessTipUI(string title, Vector2 point, bool istask) { }

    public void ClearItem() { }
}
