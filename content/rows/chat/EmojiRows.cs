namespace Tessaroon.Rows;

/// <summary>The emoji in the order of the picker, eight to a page. Each is typed as its name between colons.</summary>
internal sealed class EmojiRows : RowSet
{
    private static readonly string[] Pictures =
    [
        "Smile", "Happy", "Laugh", "Wink", "Love", "Cool", "Tongue", "Blush",
        "Wow", "Hmm", "Sad", "Cry", "Angry", "Phew", "Yawn", "Sleep",
        "Heart", "Star", "Sun", "Moon", "Food", "Gem", "Gift", "Bell",
        "Sword", "Shield", "Hammer", "Fire", "Crown", "Trophy", "Check", "Cross",
    ];

    protected override void Write()
    {
        foreach (var (index, name) in Pictures.Index())
        {
            Add(new ConfEmoji(index + 1, imageName: name, imageTxt: $":{name.ToLowerInvariant()}:", spriteCode: $"<sprite=chat/{name}>"));
        }
    }
}
