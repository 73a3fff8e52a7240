namespace Tessaroon.Client;

/// <summary>The page of the hero list on which the guests sleep, the next to wake up first.</summary>
public sealed class GuestPage : Component
{
    [Child("Grid")] private readonly ScrollViewLoop grid = null!;
    [Child("Empty")] private readonly SceneObject empty = null!;

    private List<ZombieData> guests = [];

    protected override void OnEnable()
    {
        ZombieModel.Instance.OnNumberChange += Recount;
        ZombieModel.Instance.OnUpdate += Renew;
        NotificationManager.Instance.Listen<SCResolveZombie>(ApplicationCMD.RefreshZombieDispose, Thank, this);

        // Not before the cells are awake as well: one that is still hidden would drop its figure.
        MainThread.Post(this, () => Show(fromTop: true));
    }

    protected override void OnDisable()
    {
        ZombieModel.Instance.OnNumberChange -= Recount;
        ZombieModel.Instance.OnUpdate -= Renew;
        NotificationManager.Instance.Remove<SCResolveZombie>(ApplicationCMD.RefreshZombieDispose, Thank);
    }

    private void Thank(SCResolveZombie answer)
    {
        if (!answer.result) return;
        SoundManager.Instance.PlaySound(SoundType.MUSIC_Collect);
        TipManager.Instance.ShowErrorTip(GameText.Of("guest_thanks", answer.resultSerum), isKey: false);
    }

    private void Recount(int count) => Show(fromTop: false);

    /// <summary>A better Snooze House has shortened his sleep.</summary>
    private void Renew(ZombieData guest)
    {
        if (guests.FindIndex(each => each.ID == guest.ID) is >= 0 and var place) guests[place] = guest;
        grid.SceneObject.GetAllBelow<GuestCell>().Find(cell => cell.Guest?.ID == guest.ID)?.Show(guest);
    }

    private void Show(bool fromTop)
    {
        guests = [.. ZombieModel.Instance.All.OrderBy(guest => guest.LeftTime)];
        empty.Active = guests.Count == 0;

        // The others keep their cells, because a figure that changes cells is made anew and blinks.
        foreach (var cell in grid.SceneObject.GetAllBelow<GuestCell>())
        {
            if (cell.Guest is { } shown && !guests.Contains(shown)) cell.Transform.MoveLast();
        }

        grid.Show<ZombieData, GuestCell>(guests, GuestCell.Template, (cell, guest) => cell.Show(guest), fromTop);
    }
}
