namespace Tessaroon.Client;

// The other player, with the team at the door and the loot.
public sealed partial class Window_RaidReadyToBattleScript
{
    private const string Stage = "Window/Stage/", Found = Stage + "Found/";

    [Child("Window/Stage")] private readonly Image stage = null!;
    [Child(Stage + "Looking")] private readonly SceneObject looking = null!;
    [Child(Stage + "Nobody")] private readonly SceneObject nobody = null!;
    [Child(Stage + "Found")] private readonly SceneObject found = null!;
    [Child(Found + "Player")] private readonly GameButton player = null!;
    [Child(Found + "Player/Head")] private readonly PlayerHead head = null!;
    [Child(Found + "Player/Name")] private readonly Text playerName = null!;
    [Child(Found + "Player/Alliance")] private readonly Text alliance = null!;
    [Child(Found + "Player/Medals/Text")] private readonly Text medals = null!;
    [Child(Found + "Player/Power/Text")] private readonly Text power = null!;
    [Child(Found + "Figures")] private readonly SceneObject figures = null!;
    [Child(Found + "Cards")] private readonly RaidsHeroItemInfoScript[] cards = null!;
    [Child("Window/Loot/Win/Food/Amount")] private readonly Text bread = null!;
    [Child("Window/Loot/Win/Iron/Amount")] private readonly Text iron = null!;
    [Child("Window/Loot/Win/Medal/Amount")] private readonly Text medalsToWin = null!;
    [Child("Window/Loot/Lose/Medal/Amount")] private readonly Text medalsToLose = null!;

    private HeroDisplayHandle[] displays = [];

    private static List<HeroData?> Defenders => LineUps.ByPosition(Model.Opponent?.heros ?? []);

    private void InitOpponent()
    {
        displays = [.. figures.GetAllBelow<HeroDisplayHandle>(inactiveToo: true)];
        player.Clicked += ShowPlayerInfo;
    }

    private static void ShowPlayerInfo()
    {
        if (Model.Opponent is not { } opponent) return;
        WindowManager.ShowWindow(
            WindowType.WINDOW_PLAYERINFO, new Window_RaidPlayerInfo.Param(opponent.id, isRobot: opponent.isRobort));
    }

    private void ShowOpponent()
    {
        var opponent = Model.Opponent;
        looking.Active = Model.IsLooking;
        nobody.Active = opponent is null && !Model.IsLooking;
        found.Active = opponent is not null;
        another.SceneObject.Active = !Model.IsRevenge;
        another.SetButtonEnable(!Model.IsLooking);
        raid.SetButtonEnable(opponent is not null);
        team.Show(OfferOf(opponent));
        ShowPrice();
        ShowLoot(opponent);
        if (opponent is null) return;

        BlackTransitionsManager.AwaitPictures();
        var field = ConfRaidRank.Get(CommonUtil.CalculateMedalLv(opponent.medal))?.battlefield ?? 1;
        stage.Sprite = AssetManager.Instance.LoadSpriteItem("raidstage", $"stage_{field}");
        head.Show(opponent.imageId, opponent.avatarInfo, opponent.level);
        playerName.Value = ChatWords.Name(opponent.name);
        alliance.Value = string.IsNullOrEmpty(opponent.leagueName)
            ? GameText.Of("raid_no_alliance") : ChatWords.Name(opponent.leagueName);
        medals.Value = NumHelper.ToNumberString(opponent.medal);
        power.Value = NumHelper.ToNumberString(LineUps.PowerOf(opponent.heros));
        ShowTeam();
    }

    private void ShowLoot(DMatchInfo? opponent)
    {
        bread.Value = Goods(ResourceIds.Bread, opponent?.foodReward);
        iron.Value = Goods(ResourceIds.Iron, opponent?.ironReward);
        medalsToWin.Value = Amount(opponent?.winMedal, "+");
        medalsToLose.Value = Amount(opponent?.lossMedal is { } lost ? Math.Abs(lost) : null, "-");

        static string Goods(int resource, int? value)
        {
            var isFull = PlayerModel.Instance.GetResourceNumber(resource) >= PlayerModel.Instance.GetMaxResourceNumber(resource);
            return value == 0 && isFull ? GameText.Of("result_store_full") : Amount(value);
        }

        static string Amount(int? value, string sign = "") => value switch
        {
            null => "?",
            0 => "0",
            { } known => $"{sign}{NumHelper.ToNumberString(known)}",
        };
    }

    /// <summary>Each hero stands above the card that explains him.</summary>
    private void ShowTeam()
    {
        foreach (var ((hero, card), display) in Defenders.Zip(cards).Zip(displays))
        {
            card.IniUI(hero, OpenHeroInfoType.FromRaidsReadyToBattle, OpenHeroInfoFrom.Other);
            display.Transform.Parent!.SceneObject.Active = hero is not null;
            if (hero is not null) display.SetData(hero, isFreeze: false);
        }
    }
}
