using static Tessaroon.Client.TeamMark.Kind;

namespace Tessaroon.Client;

/// <summary>The five places of the edited team and its battle items. A tap marks a place; a drag swaps two, or takes a hero out.</summary>
internal sealed class TeamPlaces
{
    private readonly HeroAndSoldierItem_New[] slots;
    private readonly ItemForEditTeam_New[] items;
    private readonly Action<TeamMark> tapped;

    /// <summary>The places whose heroes follow a finger now.</summary>
    private readonly HashSet<int> dragged = [];

    public TeamPlaces(SceneObject[] heroPlaces, SceneObject[] itemPlaces, Action<TeamMark> tapped)
    {
        this.tapped = tapped;
        slots = Array.ConvertAll(heroPlaces, HeroAndSoldierItem_New.CreateItem);
        items = Array.ConvertAll(itemPlaces, ItemForEditTeam_New.GetItemForEdit);
        foreach (var (index, slot) in slots.Index())
        {
            var touch = slot.Get<EditModelItemTouch>()!;
            touch.OnDragEvent = touch.OnDragUpOutItem = touch.OnStartDragHorizontal = pointer => Follow(index, pointer);
            touch.OnPointUpEvent = pointer => Drop(index, pointer);
        }
    }

    private static EditTeamNewModel Teams => EditTeamNewModel.Instance;

    private static TeamData Team => Teams.GetShowTeamData(Teams.OperateTeamId);

    public void Show(TeamMark mark)
    {
        foreach (var (slot, position) in slots.Zip(TeamData.Positions))
        {
            slot.initUI(
                Team.GetHeroData(position), Team.GetTroopData(position), Team.GetArtifactData(position),
                Marks(Hero), Marks(Troop), Marks(Artifact), ShowHeroAndSoldierType.Both, position);
            slot.Mark((mark.Position == position ? mark.Part : None) switch
            {
                Hero => ShowHeroAndSoldierType.ShowHero,
                Troop => ShowHeroAndSoldierType.ShowTroop,
                Artifact => ShowHeroAndSoldierType.ShowArtifact,
                _ => null,
            });
        }

        foreach (var (index, item) in items.Index())
        {
            var place = new TeamMark(Item, index + 1);
            item.InitUI(index, EditTeamNewModel.BagItem(Team.itemList.ElementAtOrDefault(index)), () => Marks(Item)(index + 1));
            item.Rect_Light.Active = mark == place;
        }
    }

    /// <summary>Puts back who was in the air when the window closed, since nobody then heard the end of the drag.</summary>
    public void PutBack()
    {
        foreach (var index in dragged) slots[index].Transform.AnchoredPosition = default;
        dragged.Clear();
    }

    private Action<int> Marks(TeamMark.Kind part) => position =>
    {
        tapped(new(part, position));

        // A second tap would take the mark away.
        Pointer.EndRun();
    };

    private Vector2 WayOf(int index, PointerEvent pointer)
    {
        var holder = slots[index].Transform.Parent!;
        return holder.ScreenToLocal(pointer.Position) - holder.ScreenToLocal(pointer.PressPosition);
    }

    private void Follow(int index, PointerEvent pointer)
    {
        if (Team.GetHeroData(index + 1) is null) return;
        dragged.Add(index);
        slots[index].Transform.Parent!.MoveLast();
        slots[index].Transform.AnchoredPosition = WayOf(index, pointer);
    }

    private void Drop(int index, PointerEvent pointer)
    {
        if (!dragged.Remove(index)) return;
        var slot = slots[index].Transform;
        slot.AnchoredPosition = default;
        if (pointer.IsCancelled) return;
        var way = WayOf(index, pointer);
        var target = Math.Clamp(index + (int)MathF.Round(way.X / slot.Width), 0, slots.Length - 1);
        if (Math.Abs(way.Y) >= slot.Height / 2) Teams.SetTeamHeroInfo(Teams.OperateTeamId, index + 1, 0);
        else if (target != index) Teams.SwitchPlaces(Teams.OperateTeamId, index + 1, target + 1);
        tapped(default);
    }
}
