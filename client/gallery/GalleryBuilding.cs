/*
 * Shows the page of one farm and lets its level be raised. The constructor shows the scene and
 * binds the child fields before it wires the buttons, then Refresh draws the page from level.
 * Upgrade reaches Grow only when the iron is enough, while the finish button calls Grow directly.
 * Whether the iron is enough is held in the active state of ironMet, which ShowIron sets and
 * Upgrade reads.
 */
namespace Tessaroon.Client;

/// <summary>The page of a building, with a farm that costs nothing to raise.</summary>
public sealed class GalleryBuilding
{
    private const string Sheet = "Window/List/Viewport/Content/Sheet/";
    /// <summary>
    /// The amount at hand is below the need, so each Refresh leaves the upgrade short of iron until
    /// the buy button shows the full amount.
    /// </summary>
    private const int IronAtHand = 8200, IronNeeded = 9500;

    [Child(Sheet + "Hill/Now")] private readonly BuildingPortrait now = null!;
    [Child(Sheet + "Hill/Next")] private readonly BuildingPortrait next = null!;
    [Child(Sheet + "Hill/Level/Text")] private readonly Text levelNow = null!;
    [Child(Sheet + "Hill/NextLevel/Text")] private readonly Text levelNext = null!;
    [Child(Sheet + "Hill/Move")] private readonly GameButton move = null!;
    [Child(Sheet + "Bread/Numbers/Text_Num")] private readonly Text bread = null!;
    [Child(Sheet + "Room/Numbers/Text_Num")] private readonly Text room = null!;
    [Child(Sheet + "Needs/Hall/Text")] private readonly Text hall = null!;
    [Child(Sheet + "Needs/Iron/Text")] private readonly Text iron = null!;
    [Child(Sheet + "Needs/Iron/Met")] private readonly SceneObject ironMet = null!;
    [Child(Sheet + "Needs/Iron/Buy")] private readonly GameButton buy = null!;
    [Child("Window/Finish")] private readonly GameButton finish = null!;
    [Child("Window/Upgrade")] private readonly GameButton upgrade = null!;

    private readonly SceneContext scene;
    private int level = 4;

    private GalleryBuilding(SceneContext scene)
    {
        this.scene = scene;
        scene.Show("Gallery/Building").Bind(this);
        move.Clicked += TurnRound;
        buy.Clicked += () => ShowIron(IronNeeded);
        finish.Clicked += Grow;
        upgrade.Clicked += Upgrade;
        Refresh();
    }

    [Scene("gallery/building", Title = "Farm", Icon = "icons/City", Rank = 1)]
    public static void Show(SceneContext scene) => _ = new GalleryBuilding(scene);

    private void Refresh()
    {
        now.Show(Farm(level));
        next.Show(Farm(level + 1));
        levelNow.Value = $"{level}";
        levelNext.Value = $"{level + 1}";
        hall.Value = $"City Hall level {level + 1}";
        // Worked out from the level alone: level 4 gives 320 bread and room for 2,400.
        bread.Value = NumHelper.ToNumberString(level * 90 - 40);
        room.Value = NumHelper.ToNumberString(level * 600);
        // Going back to the amount at hand makes bought iron last for one level only.
        ShowIron(IronAtHand);
    }

    /// <summary>
    /// The picture changes every five levels and stops at the third: levels 1 to 4 use 1, levels 5
    /// to 9 use 2, higher ones 3. At level 4 the two portraits therefore differ.
    /// </summary>
    private Sprite? Farm(int at) => scene.Assets.Picture($"buildingicon/building_farm_{Math.Min(at / 5 + 1, 3)}");

    private void ShowIron(int amount)
    {
        ironMet.Active = amount >= IronNeeded;
        buy.SceneObject.Active = !ironMet.Active;
        var colour = ViewTheme.Of(scene.Assets).Colours[ironMet.Active ? "Better" : "Missing"];
        var owned = NumHelper.ToNumberString(amount);
        var needed = NumHelper.ToNumberString(IronNeeded);
        iron.Value = $"<color={colour}>{owned}</color> <style=Body>of {needed} iron</style>";
    }

    private void TurnRound()
    {
        now.Picture.MirrorX = !now.Picture.MirrorX;
        scene.Celebrate("Poof", now.Transform, "whoosh");
    }

    private void Upgrade()
    {
        if (ironMet.Active) Grow();
        else buy.Transform.Pop();
    }

    private void Grow()
    {
        // The level must rise before Refresh, which reads it for every text and picture.
        level++;
        Refresh();
        scene.Celebrate("LevelUp", now.Transform, "level-up");
    }
}
