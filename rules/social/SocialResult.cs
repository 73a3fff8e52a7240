namespace Tessaroon.Rules;

/// <summary>The <c>resultCode</c> with which mail and the change of a chat room are answered.</summary>
public enum SocialResult
{
    Refused = 0,
    Done = 1,
}
