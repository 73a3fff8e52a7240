namespace Tessaroon.Client;

/// <summary>How a change to a <see cref="DataDictionary{TKey, TValue}"/> went.</summary>
public enum DataOperateResult
{
    Error = 0,
    Success = 1,
    HasItem = 2,
    NoFind = 3,
}
