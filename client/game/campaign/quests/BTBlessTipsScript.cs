namespace Tessaroon.Client;

/// <summary>Lists the blessings of the tower.</summary>
public sealed class BTBlessTipsScript : Component
{
    [Placeholder] public void InitBTBlessTipUI(string title, Vector2 point, bool istask) { }

    [Placeholder] public void ClearItem() { }
}
