namespace Tessaroon.Rules;

/// <summary>The code with which mail, the change of a chat room and the reward for an invitation are answered.</summary>
public enum SocialResult
{
    Refused = 0,
    Done = 1,
}
