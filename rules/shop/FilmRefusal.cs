namespace Tessaroon.Rules;

/// <summary>The <c>errorCode</c> of the answers about films that are watched for a reward.</summary>
public enum FilmRefusal
{
    /// <summary>The client gives up a claim on this one. After any other it asks again.</summary>
    NotNow = -1,

    /// <summary>The reward would find no room. Only for films that this server never offers.</summary>
    StoreIsFull = -7,
}
