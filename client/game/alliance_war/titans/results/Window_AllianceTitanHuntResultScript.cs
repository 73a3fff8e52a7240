namespace Tessaroon.Client;

/// <summary>What the player's attack on a titan has done. It leads back to the titan.</summary>
[Window(WindowType.Window_AllianceTitanHuntResult, "Window_Alliance/Window_AllianceTitanHuntResult")]
public sealed class Window_AllianceTitanHuntResultScript : FightResultWindow
{
    private const float AsleepTurn = -14;

    [Child("Frame/Top/Ribbon/Title")] private readonly Text title = null!;
    [Child("Rect_Top/GameButton_Close")] private readonly GameButton GameButton_Close = null!;
    [Child("Rect_Top/Rect_BossEnergy")] private readonly GameButton GameButton_BossEnergy = null!;
    [Child("Rect_Top/Rect_BossEnergy/Image_BossEnergyBg/Text_BossEnergyNum")] private readonly Text Text_BossEnergy = null!;
    [Child("Rect_Results/Stage")] private readonly ElementStage stage = null!;
    [Child("Rect_Results/Stage/Titan/MonsterFigure")] private readonly MonsterFigure figure = null!;
    [Child("Rect_Results/Stage/Snore")] private readonly SceneObject snore = null!;
    [Child("Rect_Results/Name")] private readonly Text Text_Name = null!;
    [Child("Rect_Results/Slider_Hp")] private readonly Slider Slider_Hp = null!;
    [Child("Rect_Results/Slider_Hp/Text")] private readonly Text Text_Hp = null!;
    [Child("Rect_Results/Damage")] private readonly Text Text_Damage = null!;
    [Child("Rect_Results/TimeLeft")] private readonly Text Text_TimeLeft = null!;
    [Child("Rect_Results/TopPlayer")] private readonly Text Text_TopPlayer = null!;
    [Child("AttackTitle")] private readonly SceneObject Rect_AttackTitle = null!;
    [Child("Buttons/GameButton_AttackAgain")] private readonly GameButton GameButton_AttackAgain = null!;
    [Child("Buttons/GameButton_Rewards")] private readonly GameButton GameButton_Rewards = null!;
    [Child("Buttons/GameButton_ToMap")] private readonly GameButton GameButton_ToMap = null!;

    private static AllianceTitanData Hunt => AllianceModel.Instance.MyAllianceData.AllianceTitanData;

    protected override void OnInit()
    {
        Effect = new ScaleBackEffect();
        OnTap(GameButton_Close, Leave);
        OnTap(GameButton_AttackAgain, Leave);
        OnTap(GameButton_Rewards, () => LeaveBy(GoHome));
        OnTap(GameButton_ToMap, () => LeaveBy(GoToMap));
        GameButton_BossEnergy.Clicked += () => SignTip.ShowResource(GameButton_BossEnergy.Transform, ResourceIds.TitanHorns);
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        UpdateView();
    }

    protected override void GoBack()
    {
        TitanHunt.Leave();
        AfterArrival(TitanHunt.Return);
    }

    /// <summary>The result of the hunt waits there.</summary>
    private static void GoHome() => JumpManager.Instance.EnterHomeScreen(isMask: true, isHideAllWindow: true);

    private static void GoToMap() => JumpManager.Instance.EnterMapScreen(isMask: true, chapterId: 0, isEffect: false);

    private void UpdateView()
    {
        var result = Hunt.AllianceTitanBattleResult;
        var titan = result.Titan;
        title.Value = GameText.Of(result.CurTitanHp > 0 ? "titan_battle_title" : "titan_battle_won");
        Text_BossEnergy.Value = EnergyKind.Titan.AmountOfMost;
        Text_Name.Value = result.TitanName;
        stage.Show(titan.ConfMonster?.relation ?? 0);

        // He leans as he does at the end of his fight.
        snore.Active = result.CurTitanHp <= 0;
        figure.Show(titan.Model, (titan.ConfMonster?.size ?? 100) / 100f, isAsleep: snore.Active);
        figure.Transform.Rotation = snore.Active ? AsleepTurn : 0;
        Slider_Hp.Value = titan.Health;
        Text_Hp.Value = $"{NumHelper.ToNumberString(result.CurTitanHp)}/{NumHelper.ToNumberString(result.MaxTitanHp)}";
        Text_Damage.Value = GameText.Of("titan_battle_result_desc_002") + NumHelper.ToNumberString(result.Damge);
        Text_TopPlayer.Value = GameText.Of("titan_battle_result_desc_003") + ChatWords.Name(result.TopName);

        var left = (int)(result.FinishTime / 1000) - PlayerInfoModel.Instance.CurrentTimestamp;
        var clock = left >= 1 ? TimeHelper.ToTimeText4(left) : "0m 0s";
        Text_TimeLeft.Value = result.CurTitanHp > 0
            ? GameText.Of("titan_escaped_time_desc_001") + clock
            : GameText.Of("titan_asleep");

        var isUp = result.CurTitanHp >= 1 && Hunt.State == (int)TitanStatus.Up;
        Rect_AttackTitle.Active = GameButton_AttackAgain.SceneObject.Active = isUp;
        GameButton_Rewards.SceneObject.Active = !isUp && AllianceModel.Instance.HasLeague;
    }
}
