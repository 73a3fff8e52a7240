/*
 * Writes name and description for ordinary sleepwalkers and bosses, then a ConfZombie row for each
 * ordinary one, which refers to those texts by key.
 */
namespace Tessaroon.Rows;

/// <summary>Sleepwalkers as guests of the Snooze House, and the names of those who stand in the way.</summary>
internal sealed class SleepwalkerRows : RowSet
{
    protected override void Write()
    {
        foreach (var who in Sleepwalker.Ordinary.Concat(Sleepwalker.Bosses))
        {
            Text(who.NameKey, who.Name);
            Text(who.DescriptionKey, who.Description);
        }

        // The index becomes the offset from the first id, so Ordinary has to keep the order of the
        // ids.
        foreach (var (index, who) in Sleepwalker.Ordinary.Index())
        {
            // Whole division makes pairs: indexes 0 and 1 get 1 star, 2 and 3 get 2, 4 and 5 get
            // 3, with 2, 4 and 6 for breakToken.
            var stars = 1 + (index / 2);
            Add(new ConfZombie
            {
                sn = SleepwalkerIds.Snuffle + index,
                star = stars,
                name = who.NameKey,
                des = who.DescriptionKey,
                headPhoto = who.Art,
                skeleton = who.Art,
                scale = 1,
                time = 86_400,
                breakToken = 2 * stars,
            });
        }
    }
}
