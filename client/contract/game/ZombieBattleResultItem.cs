/*
 * Shows one sleepwalker with stars, icon and name, and opens its description on a click. The
 * caller adds the item under a parent and then calls InitUI, which keeps the data for a later
 * click. The animation is started and stopped separately.
 */
namespace Tessaroon.Client;

/// <summary>A sleepwalker who has come along after a fight.</summary>
[View(GameUINames.ZombieBattleResultItem)]
public sealed class ZombieBattleResultItem : Component
{
    [Child(".")] private readonly UTweenAlpha UTweenAlpha = null!;
    [Child("Info")] private readonly GameButton Rect_ZombieInfo = null!;
    [Child("Info/Icon")] private readonly Image Image_ZombieIcon = null!;
    [Child("Info/Name")] private readonly Text Text_Name = null!;
    [Child("Info/Stars")] private readonly SceneObject[] Rect_Stars = null!;

    private ZombieData? zombieData;

    public static ZombieBattleResultItem GetZombieBattleResultItem(SceneObject parent) =>
        CellTemplates.Add<ZombieBattleResultItem>("Window_BattleResult/ZombieBattleResultItem", parent);

    public void InitUI(ZombieData? zombie)
    {
        zombieData = zombie;
        // Null hides the whole info part, so the earlier picture and name need no clearing.
        Rect_ZombieInfo.SceneObject.Active = zombie is not null;
        if (zombie is not null) initZombie(zombie);
    }

    public void initZombie(ZombieData data)
    {
        // A missing config row counts as zero stars.
        Rect_Stars.ShowFirst(data.ConfigZombie?.star ?? 0);
        Image_ZombieIcon.SetSprite(IconType.MonsterIcon, data.ConfigZombie?.headPhoto);
        Text_Name.Value = data.Name;
    }

    public void StartAnimation()
    {
        UTweenAlpha.Enabled = true;
        UTweenAlpha.Play(resetToBeginning: true);
    }

    public void StopAnimation()
    {
        // Going to the end first keeps an animation that is stopped early from leaving the item
        // half faded.
        UTweenAlpha.ResetToEnd();
        UTweenAlpha.Enabled = false;
    }

    public void onHandleClickZombie()
    {
        var above = Rect_ZombieInfo.Transform.WorldPosition + new Vector2(0, 1.6f);
        // Without data or a config row a click does nothing.
        if (zombieData?.ConfigZombie is { } row) RewardDetails.ShowWords(row.name, row.des, above);
    }

    protected override void OnAwake() => Rect_ZombieInfo.Clicked += onHandleClickZombie;
}
