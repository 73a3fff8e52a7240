namespace Tessaroon.Server;

/// <summary>The numbers of a <see cref="CSExchangeFunc"/>. Asking for one that the client left out refuses the request.</summary>
public sealed class ExchangeValues(IReadOnlyList<long> values)
{
    public IReadOnlyList<long> All => values;

    public long Long(int index) => index < values.Count ? values[index] : throw new Refusal(RefusalKeys.NotNow);

    public int Int(int index) => int.CreateSaturating(Long(index));
}
