namespace Tessaroon.Client;

/// <summary>Letters without a server, for scenes, tests and benchmarks.</summary>
public static class MadeUpMail
{
    public static DMailMessageInfo Letter(int hoursAgo, string title, string body, string? sender = null, params uint[][] presents)
    {
        var content = new DMailContent { title = title, content = body, url = "", sender = sender };
        foreach (var values in presents)
        {
            content.reward.Add(new());
            content.reward[^1].value.AddRange(values);
        }

        var sent = (ulong)(MadeUpPlayer.Now - (hoursAgo * TimeSpan.MillisecondsPerHour));
        var expires = sent + (30 * TimeSpan.MillisecondsPerDay);
        return new() { mailId = $"{hoursAgo}", createTime = sent, invalidTimer = expires, content = content };
    }
}
