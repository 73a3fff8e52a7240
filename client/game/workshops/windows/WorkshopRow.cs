namespace Tessaroon.Client;

/// <summary>One formula in a workshop's list, with the controls of its state.</summary>
/// <param name="verb">"Craft" or "Train": the names of the objects for a batch are made of it.</param>
/// <param name="countKey">The text that tells the size of the batch.</param>
public abstract partial class WorkshopRow(string verb, string countKey) : Component
{
    private const int MostShown = 99;
    private const float Height = 380, PreviewHeight = 480;

    private static readonly Colour LockedName = Colour.FromBytes(222, 190, 130);

    private readonly Dictionary<string, SceneObject?> parts = [];
    private CraftState shownState;

    public WorkshopLedger Ledger { get; private set; } = null!;

    protected int BuildingId => Ledger.BuildingId;

    /// <summary>The step of the tutorial at which a finished batch is collected without a tap.</summary>
    protected abstract int CollectingGuideStep { get; }

    /// <summary>The tutorial is asking for the tap that ends the batch, so it must not end by itself.</summary>
    protected virtual bool AwaitsFreeEnd => false;

    /// <summary>The server's word on the end may come a moment after the countdown's.</summary>
    private int SecondsLeft => Math.Max(1, Ledger.SecondsLeft);

    private CraftState State => AwaitsFreeEnd && shownState == CraftState.Crafting ? shownState : Ledger.State;

    /// <param name="isLast">The row is the preview at the end of the list.</param>
    /// <param name="adjusting">Hears of the ledger at each plus and minus, and of null when the server's word shall count again.</param>
    public void SetData(WorkshopLedger ledger, bool isLast, Action<WorkshopLedger?> adjusting)
    {
        if (onAdjusting is null) AddListener();
        onAdjusting = adjusting;
        Ledger = ledger;
        SceneObject.Name = $"{ledger.Formula.Sn}";
        Transform.Height = isLast ? PreviewHeight : Height;
        Show("Rect_Outline", isLast);
        UpdateView();
    }

    public void UpdateView()
    {
        shownState = State;
        var (name, description) = ShowSubject(isLocked: shownState == CraftState.Lock);
        Write("Text_Name", name);
        Part<Text>("Text_Name")!.Colour = shownState == CraftState.Lock ? LockedName : Colour.White;
        foreach (var state in (string[])["Lock", "Research", verb]) Write($"Text_{state}Desc", GameText.Of(description));
        Write("Text_LockTitle", GameText.Of("blacksmith_craft_panel_desc_006", Ledger.Formula.Level));
        Write($"Text_{verb}DoneDesc", GameText.Of("workshop_batch_done", Ledger.ReadyCount));
        ShowState();
        ShowCountdown();
        if (shownState != CraftState.CraftDone || GuideManager.Instance.Id != CollectingGuideStep) return;
        OnDone();
        GuideManager.Instance.Next();
    }

    /// <summary>Draws the picture, and gives the finished name and the key of the description.</summary>
    protected abstract (string Name, string Description) ShowSubject(bool isLocked);

    /// <summary>Opens the window with the price of the research.</summary>
    protected abstract void OnResearch();

    /// <summary>Opens the window with the price of the first unit.</summary>
    protected abstract void OnBatch();

    protected abstract void OnResearching();

    protected abstract void OnResearchDone();

    protected abstract void OnHurry();

    protected abstract void OnFree();

    protected abstract void OnDone();

    protected abstract void OnHelp();

    /// <summary>Null for an object that this trade's template does without.</summary>
    protected T? Part<T>(string name) where T : Component => Named(name)?.Get<T>();

    protected void Show(string name, bool isShown) => Named(name)?.Active = isShown;

    protected void Write(string name, string words) => Part<Text>(name)?.Value = words;

    protected override void OnFrame()
    {
        if (onAdjusting is null || !RunTimer.ClocksAreDue) return;
        if (State != shownState) UpdateView();
        else if (!GuideManager.Instance.IsForceGuide) ShowCountdown();
    }

    private SceneObject? Named(string name) => parts.TryGetValue(name, out var part) ? part : parts[name] = SceneObject.Search(name);

    private void AddListener()
    {
        On("GameButton_Research", OnResearch);
        On("GameButton_Researching", OnResearching);
        On("GameButton_ResearchDone", OnResearchDone);
        On($"GameButton_{verb}", OnStartBatch);
        On($"GameButton_{verb}ing", OnHurry);
        On($"GameButton_{verb}ingFree", OnFree);
        On($"GameButton_{verb}Done", OnDone);
        On("GameButton_ItemTip", OnHelp);
        On("GameButton_Help", OnHelp);
        OnPress($"GameButton_{verb}ingAdd", AddOne);
        OnPress($"GameButton_{verb}ingDel", RemoveOne);

        void On(string name, Action action)
        {
            if (Part<GameButton>(name) is not { } button) return;
            button.Clicked += () => onAdjusting!(null);
            button.Clicked += action;
            button.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("refusal_workshop_in_use");
        }
    }

    private void OnStartBatch()
    {
        OnBatch();
        if (GuideManager.Instance.IsGuide) GuideManager.Instance.Next();
    }

    private void ShowState()
    {
        var isBusy = Ledger.Model.IsWorking(BuildingId, Ledger.Formula.Sn);
        foreach (var state in Enum.GetValues<CraftState>()) Show($"Rect_{state}".Replace("Craft", verb), state == shownState);
        Show("Rect_ResearchParent", shownState is >= CraftState.Research and <= CraftState.ResearchDone);
        Show($"Rect_{verb}Parent", shownState >= CraftState.Craft);
        Show("Image_Lock", isBusy || shownState is CraftState.Lock or CraftState.ResearchWaiting);
        Part<GameButton>("GameButton_Research")!.SetButtonEnable(!isBusy);
        Part<GameButton>($"GameButton_{verb}")!.SetButtonEnable(!isBusy);
        Show($"GameButton_{verb}ing", !GuideManager.Instance.IsGuide);
        Show($"GameButton_{verb}ingFree", GuideManager.Instance.IsGuide);
    }

    private void ShowCountdown()
    {
        var formula = Ledger.Formula;
        var left = SecondsLeft;
        if (shownState == CraftState.Researching)
        {
            ShowProgress("Researching", 1 - ((float)left / Math.Max(1, formula.Research.Seconds)), formula.GemsToFinishResearch(left));
        }
        else if (shownState == CraftState.Crafting)
        {
            var share = 1 - ((float)BatchTime.LeftOfUnit(left, formula.Seconds) / formula.Seconds);
            ShowProgress($"{verb}ing", share, formula.GemsToFinishBatch(left));
            Write($"Text_{verb}ingDesc", GameText.Of(countKey, Math.Max(1, Ledger.Units)));
            Show($"Rect_{verb}ingNum", Room > 0);
            Write($"Text_{verb}ingNum", Room > MostShown ? "99+" : $"{Room}");
        }
    }

    private void ShowProgress(string work, float share, int gems)
    {
        Part<Slider>($"Slider_{work}")!.Value = share;
        Write($"Text_{work}Time", BuildingWords.Duration(SecondsLeft));
        Write($"Text_{work}GemNum", NumHelper.ToNumberString(gems));
    }
}
