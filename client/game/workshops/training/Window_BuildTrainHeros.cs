namespace Tessaroon.Client;

/// <summary>Shows trained heroes one by one and then side by side. The camp itself hands them to the general reward window.</summary>
[Window(WindowType.Window_BuildTrainHeros, "Window_BuildTrain/Window_BuildTrainHeros", Level = 3, Modal = true, TapCloses = true)]
public sealed class Window_BuildTrainHeros : UIWindow
{
    [Child("Content")] private readonly SceneObject Rect_Content = null!;
    [Child("Content/ScrollViewLoop")] private readonly ScrollViewLoop ScrollViewLoop = null!;
    [Child("Content/Item")] private readonly SceneObject cell = null!;
    [Child("Content/GameButton_Confirm")] private readonly GameButton GameButton_Confirm = null!;

    private List<HeroData> m_HeroDatas = [];
    private Queue<HeroData> m_HeroDataQueue = [];

    public static void HandOver(IEnumerable<DBonus> drawn) => RewardPopUp.Show(drawn, FromType.From_Exp_Item_Product);

    /// <summary>The next hero's own window, or the list when all have been seen.</summary>
    public void ShowHeroInfo()
    {
        if (!m_HeroDataQueue.TryDequeue(out var hero))
        {
            Rect_Content.Active = true;
            ScrollViewLoop.Show<HeroData, BuildTrainHeroItemScript>(m_HeroDatas, cell, (card, each) => card.SetData(each), fromTop: true);
            return;
        }

        WindowManager.ShowWindow(WindowType.WINDOW_HEROINFO, new Window_HeroInfoScript.Param(hero, OpenHeroInfoType.FromBuildTrain)
        {
            OK = OnHeroInfoOK,
            OK_All = m_HeroDataQueue.Count > 0 ? OnHeroInfoOK_All : null,
        });
    }

    public void OnHeroInfoOK_All()
    {
        m_HeroDataQueue.Clear();
        MainThread.Post(this, ShowHeroInfo);
    }

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        GameButton_Confirm.Clicked += Close;
    }

    protected override void OnLaterOpen()
    {
        var heroes = (Data as Param?)?.HeroIds.Where(each => (RootType)each.type == RootType.HERO) ?? [];
        m_HeroDatas = [.. heroes.Select(each => HeroData.Preview(each.amountType))];
        m_HeroDataQueue = new(m_HeroDatas);
        Rect_Content.Active = false;
        MainThread.Post(WhileOpen, ShowHeroInfo);
    }

    protected override void OnClose()
    {
        base.OnClose();
        Dispose();
    }

    private void OnHeroInfoOK()
    {
        if (!GuideManager.Instance.IsGuide)
        {
            MainThread.Post(this, ShowHeroInfo);
            return;
        }

        Close();
        WindowManager.HideWindow(WindowType.Window_BuildTrain);
        GuideManager.Instance.Next();
    }

    /// <summary>What was drawn.</summary>
    public record struct Param(List<DBonus> HeroIds);
}
