namespace Tessaroon.Client;

// The seats of the war map, kept on this device so that nobody moves when the game starts again.
public sealed partial class AllianceWarInfo
{
    // Names the war whose seats are stored, for each player of this device.
    private static string StoredWarKey => $"AllianceWarPos_Battle_{PlayerModel.Instance.ID}";

    /// <param name="posDic">Seats from 1 on by member id.</param>
    /// <param name="self">The player's own side.</param>
    public void SetAllianceWarPos(string? battleId, Dictionary<long, int> posDic, bool self)
    {
        if (string.IsNullOrEmpty(battleId)) return;

        ForgetSeatsBefore(battleId);
        Settings.Set(SeatsKey(battleId, self), string.Join(';', posDic.Select(seat => $"{seat.Key},{seat.Value}")));
    }

    /// <summary>Whatever cannot be read is left out.</summary>
    public Dictionary<long, int> GetAllianceWarPos(string? battleId, bool self)
    {
        var seats = new Dictionary<long, int>();
        if (string.IsNullOrEmpty(battleId)) return seats;

        foreach (var entry in Settings.GetText(SeatsKey(battleId, self)).Split(';'))
        {
            if (entry.Split(',') is [var member, var seat, ..] && long.TryParse(member, out var id) && int.TryParse(seat, out var number))
            {
                seats.TryAdd(id, number);
            }
        }

        return seats;
    }

    private static string SeatsKey(string battleId, bool self) => $"AllianceWarPos_{(self ? "MySelf" : "Enemy")}_{battleId}";

    private static void ForgetSeatsBefore(string battleId)
    {
        var stored = Settings.GetText(StoredWarKey);
        if (stored == battleId) return;

        Settings.Delete(SeatsKey(stored, self: true));
        Settings.Delete(SeatsKey(stored, self: false));
        Settings.Set(StoredWarKey, battleId);
    }
}
