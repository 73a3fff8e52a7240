namespace Tessaroon.Client;

/// <summary>One side of the war map: thirty seats, and the cells of those who sit there.</summary>
internal sealed class WarCamps
{
    private readonly AllianceWarMemberItemScript[] cells;
    private readonly Dictionary<long, AllianceWarMemberItemScript> byMember = [];

    /// <param name="seats">Holds "Item1" and so on.</param>
    /// <param name="group">Lets one cell at a time be picked.</param>
    public WarCamps(SceneObject seats, SceneObject group)
    {
        cells = [.. Enumerable.Range(1, seats.Transform.ChildCount).Select(number =>
        {
            var cell = AllianceWarMemberItemScript.GetAllianceWarWarMemberItem(seats.Find($"Item{number}")!);
            cell.SetToggleGroup(group);
            return cell;
        })];
        Clear();
    }

    public IEnumerable<AllianceWarMemberItemScript> Taken => byMember.Values;

    public AllianceWarMemberItemScript? Of(long memberId) => byMember.GetValueOrDefault(memberId);

    public void Clear()
    {
        byMember.Clear();
        HideEmptySeats();
    }

    /// <summary>Everybody keeps the seat that he had on this device, unless somebody has come or gone.</summary>
    public void Lay(
        AllianceWarInfo war, WarButtleInfo side, Action<AllianceWarMemberItemScript> onSelect, Action<AllianceWarMemberItemScript>? onAttack)
    {
        byMember.Clear();
        var isOwn = side.CampType == CampType.Own;
        var members = side.GetWarMemberInfos();
        var seats = war.GetAllianceWarPos(war.BattleUID, isOwn);
        if (seats.Count != members.Count || !members.TrueForAll(member => seats.ContainsKey(member.Id)))
        {
            seats = members.Take(cells.Length).Index().ToDictionary(each => each.Item.Id, each => each.Index + 1);
            war.SetAllianceWarPos(war.BattleUID, seats, isOwn);
        }

        foreach (var member in members)
        {
            if (!seats.TryGetValue(member.Id, out var seat) || cells.ElementAtOrDefault(seat - 1) is not { } cell) continue;
            byMember[member.Id] = cell;
            cell.SetData(seat, war, side, member, _ => onSelect(cell), onAttack is null ? null : () => onAttack(cell));
        }

        HideEmptySeats();
    }

    private void HideEmptySeats()
    {
        var taken = byMember.Values.ToHashSet();
        foreach (var cell in cells) cell.Transform.Parent!.SceneObject.Active = taken.Contains(cell);
    }
}
