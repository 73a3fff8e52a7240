namespace Tessaroon.Rules;

/// <summary>The codes of answers that give no reasons. Those that do have an enum of their own.</summary>
public enum AnswerCode
{
    Granted = 0,
    Refused = 1,

    /// <summary>Refused, and the server has told the player why in a tip of its own. Every answer may carry it.</summary>
    Explained = -1,
}
