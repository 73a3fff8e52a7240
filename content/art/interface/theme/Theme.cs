namespace Tessaroon.Art;

/// <summary>All stretching pieces. A new one is a field in the file of its group; All finds it.</summary>
public static partial class Theme
{
    public static IReadOnlyList<UiPiece> All => field ??=
    [
        .. typeof(Theme).GetFields().Select(each => each.GetValue(null)).SelectMany(value => value switch
        {
            UiPiece piece => [piece],
            UiButton button => [button.Normal, button.Pressed, button.Disabled],
            UiPiece[] pieces => pieces,
            _ => Array.Empty<UiPiece>(),
        }),
    ];
}
