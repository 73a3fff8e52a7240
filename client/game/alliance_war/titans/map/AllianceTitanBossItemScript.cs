namespace Tessaroon.Client;

/// <summary>The alliance's titan on the first world map, or the wait for the next one. A tap opens the hunt.</summary>
public sealed class AllianceTitanBossItemScript : Component
{
    [Child("Rect_Root")] private readonly SceneObject Rect_Root = null!;
    [Child("Rect_Root/GameButton_Item")] private readonly GameButton GameButton_Item = null!;
    [Child("Rect_Root/Rect_Titan")] private readonly SceneObject Rect_Titan = null!;
    [Child("Rect_Root/Rect_Titan/Rect_IconModelParent")] private readonly MonsterFigure Rect_IconModelParent = null!;
    [Child("Rect_Root/Rect_Titan/Slider_Hp")] private readonly Slider Slider_Hp = null!;
    [Child("Rect_Root/Rect_Titan/Stars")] private readonly Transform Rect_Stars = null!;
    [Child("Rect_Root/Rect_Next")] private readonly SceneObject Rect_Next = null!;
    [Child("Rect_Root/Time")] private readonly TitanClock time = null!;

    private AllianceTitanInfo? m_AllianceTitanInfo;

    private static AllianceModel Alliances => AllianceModel.Instance;

    /// <param name="screen">Whose opening it lasts for.</param>
    public void OpenData(IOwner screen)
    {
        NotificationManager.Instance.Add(ApplicationCMD.ALLIANCE_REFRESH, UpdateView, screen);
        UpdateView();
    }

    /// <summary>It can only be tapped while it is fully shown.</summary>
    public void CrossFadeAlpha(float alpha)
    {
        Rect_Root.Active = alpha == 1;
    }

    protected override void OnAwake() => GameButton_Item.Clicked += () =>
    {
        if (m_AllianceTitanInfo is { Id: > 0 } titan) TitanHunt.OpenFromMap(titan);
    };

    private void UpdateView()
    {
        var hunt = Alliances.MyAllianceData.AllianceTitanData;
        m_AllianceTitanInfo = Alliances.HasLeague ? hunt.GetCurAllianceTitanInfo() : null;
        SceneObject.Active = m_AllianceTitanInfo is { EndTime: >= 0 };
        if (m_AllianceTitanInfo is not { EndTime: >= 0 } titan) return;

        Transform.LocalPosition = hunt.CurTitanPos;
        Rect_Titan.Active = titan.Id > 0;
        Rect_Next.Active = titan.Id < 1;
        Slider_Hp.Value = titan.Health;
        RewardFace.ShowStars(Rect_Stars, titan.Star);
        Rect_IconModelParent.Show(titan.Model, (titan.ConfMonster?.size ?? 100) / 100f * 0.45f);
        time.Show(titan.EndTime);
    }
}
