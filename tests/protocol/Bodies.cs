using Google.Protobuf;
using Tessaroon.Rival;
using Utils;

namespace Tessaroon.Protocol.Tests;

/// <summary>Bodies for the tests: typed as hex, or made by the standard library with every member set.</summary>
internal static class Bodies
{
    public static byte[] Bytes(string hex) => Hex.Parse(hex)!;

    public static T Read<T>(string hex)
        where T : msg_base, new() => MessageCodec.Read<T>(Bytes(hex));

    public static msg_base Read(string contract, byte[] body) => MessageCodec.Merge(MessageFactory.New(contract)!, body);

    public static string HexOf(msg_base contract) => BitConverter.ToString(MessageCodec.Write(contract)).Replace('-', ' ');

    public static IEnumerable<(string Name, IMessage Standard, byte[] Body)> OfEveryContract(int seed)
    {
        var samples = new Samples(seed);
        return Samples.Contracts.Select(samples.Make).Select(message => (message.Descriptor.Name, message, message.ToByteArray()));
    }
}
