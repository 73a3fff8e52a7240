namespace Tessaroon.Client;

/// <summary>A level before its fight: who waits there, what it brings and what it costs. Also for lookouts and areas of the city.</summary>
public abstract class LevelWindow : UIWindow
{
    private const float FigureScale = 1.3f, LeaderScale = 1.36f, CellScale = 0.86f, WidePlate = 520, ThirdRow = 152;
    private const int CellsInTwoRows = 6;

    [Child("Window")] private readonly Transform window = null!;
    [Child("Window/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Window/Close")] private readonly GameButton close = null!;
    [Child("Window/Stage")] private readonly Image stage = null!;
    [Child("Window/Stage")] private readonly SceneObject[] places = null!;
    [Child("Window/Line")] private readonly Text line = null!;
    [Child("Window/Advice/Elements")] private readonly Image[] elements = null!;
    [Child("Window/Advice/Power")] private readonly Text power = null!;
    [Child("Window/Advice/Waves")] private readonly Text waves = null!;
    [Child("Window/Team")] private readonly TeamStrip team = null!;
    [Child("Window/First/Taken")] private readonly SceneObject firstTaken = null!;
    [Child("Window/First/Cells")] private readonly AwardItemScript1[] firstCells = null!;
    [Child("Window/First/Note")] private readonly Text firstNote = null!;
    [Child("Window/Every/Title")] private readonly Text everyTitle = null!;
    [Child("Window/Every/Cells")] private readonly AwardItemScript1[] everyCells = null!;
    [Child("Window/Every/Note")] private readonly Text everyNote = null!;
    [Child("Window/Buttons/Sweep")] private readonly GameButton sweep = null!;
    [Child("Window/Buttons/Fight")] private readonly GameButton fight = null!;
    [Child("Window/Buttons/Fight/Face/Price/Text")] private readonly Text price = null!;
    [Child("Window/Done")] private readonly SceneObject done = null!;

    private ConfLevelInfo level = new();
    private float usualHeight;

    /// <summary>The opponents come with the window. Each is asked, since that has its pictures decoded.</summary>
    internal override bool IsReadyToShow =>
        base.IsReadyToShow & places.Count(place => place.GetBelow<MonsterFigure>() is { IsReadyToShow: false }) == 0;

    private bool HasEnergy => PlayerModel.Instance.PveEnergy >= level.energy;

    private EditTeamParamMain TeamParam => EditTeamParamMain.OfLevel(level.sn);

    /// <returns>The level that the opening data names.</returns>
    protected abstract ConfLevelInfo? LevelOf(object? data);

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        usualHeight = window.Height;
        team.Init(EnergyType.PveEnergy, this);
        close.Clicked += Close;
        fight.Clicked += Fight;
        sweep.Clicked += () => Window_UseLootTicketsScript.Show(new(level.sn, TeamParam));
        sweep.onUnEnableClick += () => TipManager.Instance.ShowErrorTip("campaign_refusal_not_won");
    }

    protected override void OnAwaited(object? data) => Fill(data);

    protected override void OnData()
    {
        Fill(Data);
        if (LevelOf(Data) is not null) DataCollectionManager.Instance.EnterMissionCollection(level.enterMissionData, level.sn);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.SCHumanUpdate, ShowPrice);
        if (LevelOf(Data) is null) Hide();
    }

    private static List<ConfMonster> RowsOf(IEnumerable<int> monsters) => [.. monsters.Select(ConfMonster.Get).OfType<ConfMonster>()];

    private static void Explain(ConfMonster monster, Transform plate)
    {
        var numbers = GameText.Of(
            "campaign_enemy_numbers",
            NumHelper.ToNumberString(monster.atk), NumHelper.ToNumberString(monster.defence), NumHelper.ToNumberString(monster.hp));
        SignTip.ShowState(plate, GameText.Of(monster.name), numbers, GameText.Of(monster.des));
    }

    private void Fill(object? data)
    {
        if (LevelOf(data) is not { } row) return;
        level = row;
        title.Value = GameText.Of(level.name);
        line.Value = GameText.Of($"{level.name}_line");
        stage.Sprite = AssetManager.Instance.LoadSpriteItem("levelstage", $"stage_{level.battlefield}");
        ShowEnemies();
        ShowAdvice();
        team.Show(LevelStart.OfferOf(level));
        ShowRewards();
        ShowPrice();
    }

    /// <summary>A leader takes the middle, and a boss has the stage to himself.</summary>
    private void ShowEnemies()
    {
        var others = RowsOf(level.enemyList);
        var leader = RowsOf(level.bossList).FirstOrDefault();
        ConfMonster?[] cast = leader switch
        {
            null => [others.ElementAtOrDefault(0), others.ElementAtOrDefault(1), others.ElementAtOrDefault(2)],
            { boss: 1 } => [null, leader, null],
            _ => [others.ElementAtOrDefault(1), leader, others.ElementAtOrDefault(2)],
        };
        foreach (var (place, monster) in places.Zip(cast))
        {
            place.Active = monster is not null;
            if (monster is null) continue;
            var plate = place.GetBelow<LevelEnemyItemScript>(inactiveToo: true)!;
            plate.Transform.Width = monster.boss == 1 ? WidePlate : place.Transform.Width;
            plate.SetData(monster, monster == leader, () => Explain(monster, plate.Transform));
            place.GetBelow<MonsterFigure>(inactiveToo: true)!.Show(monster.model, monster == leader ? LeaderScale : FigureScale);
        }
    }

    private void ShowAdvice()
    {
        StrongElements.Show(elements, RowsOf([.. level.bossList, .. level.enemyList]).Select(monster => monster.relation));
        var foePower = long.TryParse(level.enemyPower, out var asked) ? NumHelper.ToNumberString(asked) : "?";
        power.Value = GameText.Of("campaign_power", foePower);
        waves.Value = GameText.Of("campaign_waves", ConfLevelData.Get(level.battleData)?.battleNum ?? 1);
    }

    private void ShowRewards()
    {
        var area = LastingGain.AreaOf(level);
        var isWon = area is null ? WorldMapModel.Instance.IsPassLevel(level.sn) : HomeGridMonsterModel.Instance.GetZombieTimes(area.sn) > 0;
        var isRepeatable = level.dropID > 0;
        firstTaken.Active = isWon;
        var firstLoot = Loot.Of(level.firstDropID);
        window.Height = usualHeight + (firstLoot.Count > CellsInTwoRows ? ThirdRow : 0);
        Loot.Show(firstCells, firstLoot, CellScale);
        Loot.Show(everyCells, Loot.Of(level.dropID), CellScale);
        firstNote.Value = area is null ? "" : GameText.Of("campaign_area_swept");
        everyTitle.Value = GameText.Of(isRepeatable ? "campaign_every_win" : "campaign_for_good");
        everyNote.Value = LastingGain.Of(level);

        sweep.SceneObject.Active = isRepeatable;
        sweep.SetButtonEnable(isWon);
        fight.SceneObject.Active = isRepeatable || !isWon;
        done.Active = !fight.SceneObject.Active;
    }

    private void ShowPrice()
    {
        price.Value = NumHelper.ToNumberString(level.energy);
        price.Colour = HasEnergy ? Colour.White : EnergyKind.ShortColour;
    }

    private void Fight()
    {
        if (!HasEnergy)
        {
            Window_OutOfPveEnergyScript.Show(new(EnergyType.PveEnergy, Id, Data));
            return;
        }

        DataCollectionManager.Instance.AttackMissionCollection(level.attackMissionData, level.sn);
        team.SendOff();
    }
}
