namespace Tessaroon.Client;

/// <summary>The two buttons of a quest. It stands on the side of its point that is nearer to the screen's middle.</summary>
[View(GameUINames.QuestMenuTips)]
public sealed class QuestMenuTipScript : PlacedTip
{
    private const float MostSideways = 200, Middle = 20, Aside = 220;

    [Child("GameButton1")] private readonly GameButton GameButton1 = null!;
    [Child("GameButton2")] private readonly GameButton GameButton2 = null!;

    private Action? m_Callback1, m_Callback2;

    public void InitUI(Vector2 point, Action? first, Action? second)
    {
        m_Callback1 = first;
        m_Callback2 = second;
        PopUp(point, at => new(
            Math.Clamp(at.X, -MostSideways, MostSideways),
            Math.Abs(at.Y) < Middle ? at.Y : at.Y - Math.Sign(at.Y) * Aside));
    }

    public void OnGameButtonClick1() => EventHelper.Do(m_Callback1);

    public void OnGameButtonClick2() => EventHelper.Do(m_Callback2);

    protected override void OnAwake()
    {
        GameButton1.Clicked += OnGameButtonClick1;
        GameButton2.Clicked += OnGameButtonClick2;
    }
}
