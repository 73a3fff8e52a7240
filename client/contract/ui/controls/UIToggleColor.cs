namespace Tessaroon.Client;

/// <summary>Colours a toggle's graphic by its state.</summary>
public sealed class UIToggleColor : ToggleFollower
{
    public Colour m_activeColor = Colour.White;
    public Colour m_inactiveColor = new(0.5f, 0.5f, 0.5f);

    protected override void Show(Toggle toggle) => toggle.TargetGraphic?.Colour = toggle.IsOn ? m_activeColor : m_inactiveColor;
}
