namespace Tessaroon.Client;

/// <summary>A titan at close quarters: its latest attackers, the darts for it, and the way into the fight. Its data is the titan.</summary>
[Window(WindowType.Window_AllianceTitanHunt, "Window_Alliance/Window_AllianceTitanHunt")]
public sealed class Window_AllianceTitanHuntScript : AllianceSideWindow
{
    [Child("Rect_Top/Horns")] private readonly GameButton horns = null!;
    [Child("Rect_Top/Horns/Text")] private readonly Text hornsText = null!;
    [Child("Frame/Titan")] private readonly TitanPicture titanPicture = null!;
    [Child("Frame/Titan/Rect_TimeLeft")] private readonly TitanClock timeLeft = null!;
    [Child("Frame/Line")] private readonly Text line = null!;
    [Child("Frame/Log/Scroll View")] private readonly RecyclingList log = null!;
    [Child("Frame/Log/Nobody")] private readonly SceneObject nobody = null!;
    [Child("Frame/Foot/Team")] private readonly TeamStrip team = null!;
    [Child("Frame/Foot/Darts")] private readonly DartRow darts = null!;
    [Child("Frame/Foot/GameButton_Attack")] private readonly GameButton attack = null!;
    [Child("Frame/Foot/GameButton_Attack/Face/Price/Text")] private readonly Text price = null!;

    private AllianceTitanInfo titan = new();

    private static AllianceTitanData Hunt => Model.MyAllianceData.AllianceTitanData;

    protected override bool Takes(object data) => data is AllianceTitanInfo;

    protected override void OnInit()
    {
        base.OnInit();
        horns.Clicked += () => SignTip.ShowResource(horns.Transform, ResourceIds.TitanHorns);
        team.Init(EnergyType.TitanEnergy, this);
        attack.Clicked += () => TitanHunt.Attack(titan, team);
    }

    protected override void OnData()
    {
        titan = Data as AllianceTitanInfo ?? new();
        Refresh();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        Listen(ApplicationCMD.ALLIANCE_LEAVE, CloseWithEditor);
        Listen(ApplicationCMD.ALLIANCE_UPDATE, Refresh);
        Listen(ApplicationCMD.SCHumanUpdate, ShowEnergy);
        Listen(ApplicationCMD.SCItemChange, darts.Refresh);
    }

    /// <summary>The way back from the gem shop leads here also if the player has been dismissed meanwhile.</summary>
    protected override void OnLaterOpen()
    {
        base.OnLaterOpen();
        if (!Model.HasLeague) Close();
    }

    /// <summary>A dismissed player cannot attack this titan any more, so the team editor closes as well.</summary>
    private void CloseWithEditor()
    {
        WindowManager.HideWindow(WindowType.Window_EditTeam);
        Close();
    }

    /// <summary>Another titan may be up by now; the window then stays with the one that it was opened for.</summary>
    private void Refresh()
    {
        var current = Hunt.GetAllianceTitanInfo(titan.Id);
        titan = current ?? titan;
        var isUp = current is not null && Hunt.State == (int)TitanStatus.Up;
        titanPicture.Show(titan, current is null ? 0 : Hunt.State);
        timeLeft.Show(isUp ? titan.EndTime : 0);
        line.Value = GameText.Of(titan.ConfMonster?.des);
        var attacks = current is null ? [] : Hunt.AllianceTitanEventList;
        log.Show<AllianceTitanEvent, AllianceTitanEventItemScript>(
            attacks, (row, made, index) => row.SetData(index, made), fromTop: false);
        nobody.Active = attacks.Count == 0;
        attack.SceneObject.Active = isUp;
        team.Show(TitanHunt.OfferOf(titan));
        darts.Refresh();
        ShowEnergy();
    }

    private void ShowEnergy()
    {
        var needed = TitanHunt.PriceOf(titan);
        hornsText.Value = EnergyKind.Titan.AmountOfMost;
        price.Value = NumHelper.ToNumberString(needed);
        price.Colour = EnergyKind.Titan.Amount >= needed ? Colour.White : EnergyKind.ShortColour;
    }
}
