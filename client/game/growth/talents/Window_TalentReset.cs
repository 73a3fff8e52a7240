using System.Globalization;

namespace Tessaroon.Client;

/// <summary>Asks whether a hero is to forget all his talents, and shows what comes back. The server's answer closes it.</summary>
[Window(WindowType.Window_TalentReset, "Window_Talent/Window_TalentReset", Level = 2, Modal = true, TapCloses = true)]
public sealed class Window_TalentReset : ConfirmationWindow<Window_TalentReset.Param>
{
    [Child("GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("GameButton_Cancle")] private readonly GameButton GameButton_Cancle = null!;
    [Child("GameButton_Reset")] private readonly GameButton GameButton_Reset = null!;
    [Child("GameButton_Question")] private readonly GameButton GameButton_Question = null!;
    [Child("Refund")] private readonly AwardItemScript1[] cells = null!;

    /// <summary>In ten-thousandths.</summary>
    private static float Share => GameConstants.TALENT_RESET_QORB_RETURN_PROPORTION.Value;

    /// <summary>The percent and the sun coins that come back.</summary>
    private object[] Terms =>
    [
        (int)MathF.Ceiling(Share / 100),
        (ReturnEmblemNum(Asked.talentGrids) * (decimal)Share / 10_000).ToString("F3", CultureInfo.InvariantCulture),
    ];

    /// <summary>The sun coins that these cells have cost.</summary>
    public static decimal ReturnEmblemNum(IEnumerable<int> talentGrids) =>
        PlayerModel.Instance.Config2ShowQorb(talentGrids.Sum(id => ConfTalentGrid.Get(id)?.qorb ?? 0));

    public void Reset(int resetType)
    {
        if (TalentModel.Instance.TalentCloseTip()) return;
        Net.Send(new CSResetHeroTalent { heroId = Asked.heroId, resetType = resetType }, isWait: true);
    }

    /// <summary>For a button of a patch that takes an item in place of the plain reset.</summary>
    [Uncalled]
    public void ClickItemReset()
    {
    }

    [Uncalled]
    public void GotoShop() => WindowMemoryManager.ShowWindow(
        WindowType.Window_Talent, Asked.talentParam, WindowType.Window_Shop, new Window_ShopScript.Param(OpenShopType.Gems));

    protected override void bindingData()
    {
        GameButton_Close.Clicked += Close;
        GameButton_Cancle.Clicked += Close;
        OnYes(GameButton_Reset, () => Reset((int)TalentResetType.Plain));
        GameButton_Question.Clicked += () => RewardDetails.ShowWords(
            "talents_reset_tips_title", "talents_reset_tips_desc", GameButton_Question.Transform.WorldPosition + Vector2.UnitY, Terms);
    }

    protected override void initUI()
    {
        var player = PlayerModel.Instance;
        var owed = CollegeGoods.RefundOf(LoadedRows.Instance, Asked.talentGrids, Share);
        var refund = owed with
        {
            Bread = (int)Math.Clamp(player.Max_Food - player.Food, 0, owed.Bread),
            Iron = (int)Math.Clamp(player.Max_Mineral - player.Mineral, 0, owed.Iron),
        };
        var message = refund == owed ? "talents_reset_panel_desc" : "talents_reset_no_room";
        Say(GameText.Of("talents_reset_title"), GameText.Of(message, Terms));
        List<(RootType Kind, int Id, int Count)> goods =
        [
            .. refund.Books.Select(book => (RootType.ITEM, book.Key, book.Value)),
            (RootType.RESOURCE, ResourceIds.Bread, refund.Bread),
            (RootType.RESOURCE, ResourceIds.Iron, refund.Iron),
        ];
        Array.ForEach(cells, cell => cell.Hide());
        foreach (var (cell, (kind, id, count)) in cells.Zip(goods.Where(good => good.Count > 0))) cell.SetItemData((int)kind, id, count);
    }

    /// <param name="talentParam">Opens the talents again after the shop.</param>
    public record struct Param(long heroId, IReadOnlyList<int> talentGrids, object? talentParam);
}
