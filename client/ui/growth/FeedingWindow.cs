namespace Tessaroon.Client;

/// <summary>A page on which something grows by using up others: the choice, its price, the questions before it, and the request.</summary>
/// <remarks>Its template stands on the piece "FeedingPage".</remarks>
public abstract class FeedingWindow<TMaterial, TCell> : UIWindow where TMaterial : class where TCell : Component
{
    protected const string CappedTip = "UI_Window_HeroLevelUp_15";

    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Stocks")] private readonly StockCounter[] stocks = null!;
    [Child("Window/List")] private readonly ScrollViewLoop grid = null!;
    [Child("Window/Empty")] private readonly SceneObject empty = null!;
    [Child("Window/Chosen/Text")] private readonly Text count = null!;
    [Child("Window/Grow")] private readonly GameButton grow = null!;
    [Child("Window/Grow/Face/Prices")] private readonly PriceTag[] prices = null!;

    private readonly List<TMaterial> chosen = [];

    public override bool IsAutoClose => false;

    /// <summary>In the order of their choosing.</summary>
    protected IReadOnlyList<TMaterial> Chosen => chosen;

    protected abstract string CellTemplate { get; }

    /// <summary>The most that can be chosen; <see cref="int.MaxValue"/> for no limit.</summary>
    protected abstract int Limit { get; }

    /// <summary>More material would be wasted.</summary>
    protected abstract bool IsCapped { get; }

    protected virtual bool IsReady => chosen.Count > 0;

    /// <summary>For a list whose order puts the likely materials last.</summary>
    protected virtual bool OpensAtEnd => false;

    /// <summary>The text key for a list in which nothing can be chosen.</summary>
    protected virtual string NothingToUse => "growth_nothing_fits";

    /// <summary>The text key that heads the questions.</summary>
    protected abstract string QuestionTitle { get; }

    public override void OnBack() => Leave();

    /// <summary>What the player may choose from, in the order of the list.</summary>
    protected abstract IEnumerable<TMaterial> Candidates();

    protected abstract long IdOf(TMaterial material);

    protected abstract bool CanBeUsed(TMaterial material);

    /// <param name="tapped">For the cell to call.</param>
    protected abstract void Fill(TCell cell, TMaterial material, bool isChosen, Action<TMaterial> tapped);

    /// <summary>Shows what grows, as it is now.</summary>
    protected abstract void ShowTarget();

    /// <summary>Shows what the choice would bring.</summary>
    protected abstract void ShowPreview();

    protected abstract Price[] Prices();

    /// <summary>What the player has to agree to, one after the other, as finished texts.</summary>
    protected abstract IEnumerable<string> Questions();

    /// <summary>The player has agreed to everything; the price has not been checked.</summary>
    protected abstract void Send();

    protected virtual void Leave() => Close();

    protected virtual void SayLimitIsReached() => TipManager.Instance.ShowErrorTip("select_artifact_max_desc_001");

    /// <summary>Answers a tap on the button while it is not <see cref="IsReady"/>.</summary>
    protected virtual void SayWhyNot()
    {
        var missing = Candidates().Any(CanBeUsed) ? "growth_choose_first" : NothingToUse;
        TipManager.Instance.ShowErrorTip(IsCapped ? CappedTip : missing);
    }

    protected abstract string NameOf(TMaterial material);

    /// <summary>A question that says by name which materials it is about. Without any there is none.</summary>
    protected IEnumerable<string> QuestionAbout(IEnumerable<TMaterial> materials, string key)
    {
        var names = materials.GroupBy(NameOf).Select(same => same.Count() > 1 ? $"{same.Key} x{same.Count()}" : same.Key).ToList();
        return names is [] ? [] : [GameText.Of(key, string.Join(", ", names))];
    }

    protected override void OnInit()
    {
        close.Clicked += Leave;
        grow.Clicked += () => Ask(new(Questions()));
        grow.onUnEnableClick += SayWhyNot;
    }

    protected override void OnData()
    {
        chosen.Clear();
        if (IsOpen) Begin();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.REFRESH_TOKEN, ShowPrice);
        Begin();
    }

    /// <summary>Lists the candidates anew. What is gone or can no longer be used leaves the choice.</summary>
    protected void Refill(bool fromTop = false)
    {
        var candidates = Candidates().ToList();
        var kept = chosen.Select(old => candidates.Find(each => IdOf(each) == IdOf(old))).OfType<TMaterial>().Where(CanBeUsed).ToList();
        chosen.Clear();
        chosen.AddRange(kept);
        empty.Active = candidates.Count == 0;
        grid.Show<TMaterial, TCell>(candidates, CellTemplate, (cell, each) => Fill(cell, each, chosen.Contains(each), Toggle), fromTop);
        ShowChoice();
    }

    /// <summary>Also shows what the player has, and whether all is ready.</summary>
    protected void ShowPrice()
    {
        foreach (var stock in stocks) stock.Refresh();

        // A button that opens gives its texts their usual colour, so the price takes its own afterwards.
        grow.SetButtonEnable(IsReady);
        PriceTag.Show(prices, Prices());
    }

    /// <summary>Shows the likely materials first, as the window does when it opens.</summary>
    protected void Begin()
    {
        ShowTarget();
        Refill(fromTop: true);
        if (!OpensAtEnd) return;
        Layout.RebuildNow(grid.Content!);

        // The last row in sight may be cut, which shows that more is to come, but never the first.
        var end = Math.Max(grid.GetCouldMoveSize(), 0);
        grid.ChangePosition(end - end % (grid.ChildSize.Y + grid.Spacing));
    }

    private void Toggle(TMaterial material)
    {
        if (!chosen.Remove(material))
        {
            if (IsCapped) TipManager.Instance.ShowErrorTip(CappedTip);
            else if (chosen.Count >= Limit) SayLimitIsReached();
            else if (CanBeUsed(material)) chosen.Add(material);
        }

        grid.RefreshList();
        ShowChoice();

        // A second tap would take the choice back.
        Pointer.EndRun();
    }

    private void ShowChoice()
    {
        count.Value = Limit == int.MaxValue ? $"{chosen.Count}" : $"{chosen.Count}/{Limit}";
        ShowPreview();
        ShowPrice();
    }

    private void Ask(Queue<string> questions)
    {
        if (!IsOpen || !IsReady) return;
        if (!questions.TryDequeue(out var question))
        {
            Send();
            return;
        }

        Window_RedTwiceNotarizeScript.Ask(GameText.Of(QuestionTitle), question, () => Ask(questions));
    }
}
