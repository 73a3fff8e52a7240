namespace Tessaroon.Rules;

/// <summary>The two tabs of the chat; also the code by which a request names its room.</summary>
public enum ChatType
{
    ROOMCHAT = 1,
    ALLIANCECHAT = 2,
}
