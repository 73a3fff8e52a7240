namespace Tessaroon.Client;

/// <summary>The result of a player's latest fight, kept on the device until the server has answered it.</summary>
internal static class KeptResult
{
    private static string Key => $"BattleResult_{PlayerModel.Instance.ID}";

    public static void Keep(DBattleResult result) => Settings.Set(Key, Convert.ToBase64String(MessageCodec.Write(result)));

    public static void Forget() => Settings.Delete(Key);

    /// <summary>Null if there is none, or if it is damaged.</summary>
    public static DBattleResult? Read()
    {
        if (!Settings.Has(Key)) return null;
        try
        {
            return MessageCodec.Read<DBattleResult>(Convert.FromBase64String(Settings.GetText(Key)));
        }
        catch (Exception error) when (error is FormatException or MessageFormatException)
        {
            Log.Warn($"The kept result of a fight is damaged: {error.Message}");
            Forget();
            return null;
        }
    }
}
