namespace Tessaroon.Client;

/// <summary>A page with the player's bread and iron above a list of buildings to choose from.</summary>
public abstract class BuildingOffers<TOffer> : UIWindow
{
    [Child("Dim")] private readonly Button beside = null!;
    [Child("Rect_UI")] private readonly Transform frame = null!;
    [Child("Rect_UI/Close")] private readonly Button close = null!;
    [Child("Rect_UI/ScrollView_Build")] private readonly ScrollViewLoop list = null!;
    [Child("Rect_UI/Text_Empty")] private readonly SceneObject empty = null!;

    private List<TOffer> offers = [];

    protected static HomeModel Home => HomeModel.Instance;

    protected override void OnInit()
    {
        close.Clicked += closeUI;
        beside.Clicked += Close;
        list.OnUpdateItem = UpdateConstrustListItem;
    }

    protected override void OnData()
    {
        if (IsOpen) initUI();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_TOKEN, refreshTok);
        Listen(ApplicationCMD.SET_BUILDING, refreshTok);
        initUI();
    }

    /// <summary>What is on offer now, in the order of the list.</summary>
    protected abstract List<TOffer> Offers();

    protected abstract void AddItem(SceneObject content);

    protected abstract void Fill(SceneObject item, TOffer offer);

    /// <summary>Prices and locks follow the city while the list stays where it is.</summary>
    protected virtual void refreshTok()
    {
        offers = Offers();
        empty.Active = offers.Count == 0;
        list.MaxCount = offers.Count;
        frame.FitAround(list.Transform, Math.Max(offers.Count, 1) * (list.ChildSize.Y + list.Spacing));

        var inSight = (int)(list.Transform.Height / list.ChildSize.Y) + 3;
        while (list.Content!.ChildCount < Math.Min(offers.Count, inSight)) AddItem(list.Content.SceneObject);
        list.InitScrollView(list.UpIndex);
    }

    private void closeUI() => Close();

    private void initUI()
    {
        list.ClearData();
        refreshTok();
    }

    private void UpdateConstrustListItem(int index, SceneObject item)
    {
        item.Active = index < offers.Count;
        if (item.Active) Fill(item, offers[index]);
    }
}
