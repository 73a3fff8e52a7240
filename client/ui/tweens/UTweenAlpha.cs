namespace Tessaroon.Client;

/// <summary>Fades the graphics on and below its object, and keeps their colours.</summary>
public sealed class UTweenAlpha : UTweenAmount
{
    public List<Graphic> m_graphics = [];

    /// <summary>Objects of these names are left alone.</summary>
    public List<string> filterNames = [];

    private float m_alpha;

    public UTweenAlpha() => (from, to) = (1, 1);

    protected override bool ResetsAtOnce => true;

    [Uncalled]
    public float GetAlpha() => m_alpha;

    public void SetAlpha(float alpha)
    {
        m_alpha = alpha;
        if (m_graphics.Count == 0) Target.SceneObject.GetAllBelow(inactiveToo: true, m_graphics);
        foreach (var graphic in m_graphics)
            if (!filterNames.Contains(graphic.Name)) graphic.Colour = graphic.Colour.WithAlpha(alpha);
    }

    protected override void Apply(float value) => SetAlpha(value);
}
