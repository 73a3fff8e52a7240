using System.Globalization;

namespace Tessaroon.Server;

/// <summary>A letter in a <see cref="Mailbox"/>.</summary>
internal sealed record StoredLetter(long Id, long Sent, Letter Letter)
{
    /// <summary>A little less than 30 days, because from 30 on the client does not say how long a letter stays.</summary>
    private const long KeptMilliseconds = (30 * TimeSpan.MillisecondsPerDay) - TimeSpan.MillisecondsPerMinute;

    public bool IsRead { get; set; }

    public bool IsClaimed { get; set; }

    internal string MailId => Id.ToString(CultureInfo.InvariantCulture);

    internal long Expires => Sent + KeptMilliseconds;

    internal DMailMessageInfo Describe(Locale locale)
    {
        var content = new DMailContent
        {
            title = locale.Text(Letter.TitleKey, []),
            content = locale.Text(Letter.BodyKey, Letter.Arguments),
            url = "",
            sender = Letter.SenderKey is { } key ? locale.Text(key, []) : null,
            langType = Letter.PopsUp ? MailMark.PopUp : null,
            reward = [.. Letter.Presents.Select(Attachment)],
        };
        return new DMailMessageInfo
        {
            mailId = MailId,
            createTime = (ulong)Sent,
            invalidTimer = (ulong)Expires,
            state = (uint)(IsRead ? MailState.Read : MailState.Unread),
            content = content,
            reward = IsClaimed,
        };
    }

    /// <summary>A hero also names its level and rank, and a troop its level.</summary>
    private static DIntList Attachment(Reward present)
    {
        var list = new DIntList { value = { (uint)present.Type, (uint)present.Id, (uint)present.Count } };
        list.value.AddRange(present.Type switch { RewardTypes.Hero => [1, 1], RewardTypes.Troop => [1], _ => [] });
        return list;
    }
}
