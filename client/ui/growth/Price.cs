namespace Tessaroon.Client;

/// <summary>So much of one resource, named as in <see cref="TokenNames"/>.</summary>
public readonly record struct Price(string Token, long Amount)
{
    /// <summary>What the player has of it; of sun coins only the whole ones count.</summary>
    public long Stock => Token == TokenNames.Qorb ? (long)PlayerModel.Instance.ShowQorb : PlayerModel.Instance.GetTokForString(Token);

    public long Missing => Math.Max(Amount - Stock, 0);
}
