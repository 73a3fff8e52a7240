namespace Tessaroon.Server;

/// <summary>What an alliance does with its room. Who is a member, the chat learns from <see cref="Registry.AllianceSeat"/>.</summary>
public static class AllianceChat
{
    /// <summary>After joining or leaving: sends the room's lines, or empties the room of a player who has none any more.</summary>
    public static void PushAllianceChat(this Player player)
    {
        if (ChatRoom.OfAlliance(player) is { } room) room.PushHistory(player);
        else player.PushChat(new SCZChatGainMessage { chatRoom = ChatRoom.OfAlliance(0).Info });
    }

    /// <summary>A line in a member's name, such as a greeting. For a player without an alliance nothing happens.</summary>
    public static void SayToAlliance(this Player member, string text) => ChatRoom.OfAlliance(member)?.Add(member, text);

    /// <summary>A line from the game. A tap on a link in it shows the player that it is about.</summary>
    /// <param name="type">A key of <see cref="ConfAllianceNotice"/>, or a command of <see cref="AllianceLine"/>.</param>
    /// <param name="parameters">Texts and numbers, or an <see cref="AllianceLine.Attacker"/> each.</param>
    public static void TellAlliance(this Player about, long allianceId, string type, params object[] parameters) =>
        ChatRoom.OfAlliance(allianceId).Add(about, new AllianceLine(type, parameters).ToJson(), ChatContentType.Command);

    /// <summary>A line that lists who has done most in a hunt or a war, from the first on.</summary>
    public static void NameAttackers(long allianceId, string type, IReadOnlyList<(Player Player, int Damage)> best)
    {
        var lines = best.Select(each => new AllianceLine.Attacker(each.Player.Get<Profile>().Name, each.Damage));
        var text = new AllianceLine(type, [.. lines]).ToJson();
        ChatRoom.OfAlliance(allianceId).Add(best[0].Player.Change, senderId: 0, text, ChatContentType.Command);
    }
}
