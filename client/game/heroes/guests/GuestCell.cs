namespace Tessaroon.Client;

/// <summary>One guest: how long he still sleeps, or the zest that he leaves when he is seen off.</summary>
public sealed class GuestCell : Component
{
    public const string Template = "Window_Hero/GuestCell";

    [Child("Figure")] private readonly ZombieDisplayHandle display = null!;
    [Child("Name")] private readonly Text nameText = null!;
    [Child("Asleep/Text")] private readonly Text timeLeft = null!;
    [Child("SeeOff/Face/Text")] private readonly Text zest = null!;
    [Child("Stars")] private readonly SceneObject[] stars = null!;
    [Child("New")] private readonly SceneObject newMark = null!;
    [Child("Asleep")] private readonly SceneObject asleep = null!;
    [Child("SeeOff")] private readonly GameButton seeOff = null!;

    private int shownSeconds;

    public ZombieData? Guest { get; private set; }

    public void Show(ZombieData shown)
    {
        if (shown.ConfigZombie is not { } row) return;
        Guest = shown;
        display.SetData(row);
        nameText.Value = shown.Name;
        zest.Value = $"+{NumHelper.ToNumberString(row.breakToken)}";
        newMark.Active = shown.IsNew;
        stars.ShowFirst(row.star);
        ShowTime(shown);
    }

    protected override void OnAwake()
    {
        Get<GameButton>()!.Clicked += Tapped;
        seeOff.Clicked += Tapped;
    }

    protected override void OnFrame()
    {
        if (Guest is not null && Guest.LeftTime != shownSeconds) ShowTime(Guest);
    }

    private void ShowTime(ZombieData shown)
    {
        shownSeconds = shown.LeftTime;
        asleep.Active = shown.IsZombieActive;
        seeOff.SceneObject.Active = !shown.IsZombieActive;
        if (asleep.Active) timeLeft.Value = TimeHelper.ToTimeText4(shownSeconds);
    }

    private void Tapped()
    {
        if (Guest is not { ConfigZombie: { } row }) return;
        if (Guest.IsZombieActive) RewardDetails.ShowWords(row.name, row.des, Transform.WorldPosition);
        else Net.Send(new CSResolveZombie { localIds = { Guest.ID } }, isWait: true);
    }
}
