using System.Collections;
using Google.Protobuf;
using Tessaroon.Rival;
using Utils;
using static Tessaroon.Protocol.Tests.Bodies;

namespace Tessaroon.Protocol.Tests;

public sealed class EveryContractTests
{
    [Fact]
    public void Every_class_reads_what_a_standard_peer_writes_and_the_peer_reads_it_back() =>
        Assert.All(OfEveryContract(seed: 1).Concat(OfEveryContract(seed: 2)), sample =>
        {
            var ours = Read(sample.Name, sample.Body);
            AssertSameValue(sample.Standard, ours);
            var written = MessageCodec.Write(ours);
            Assert.Equal(sample.Body, written);
            Assert.Equal(sample.Standard, sample.Standard.Descriptor.Parser.ParseFrom(written));
        });

    [Fact]
    public void Every_class_survives_the_way_through_json() =>
        Assert.All(OfEveryContract(seed: 3), sample =>
        {
            var json = MessageJson.Write(Read(sample.Name, sample.Body));
            Assert.Equal(sample.Body, MessageCodec.Write(MessageJson.Read(sample.Name, json)));
        });

    [Fact]
    public void A_cut_body_is_refused_exactly_where_a_standard_peer_refuses_it() =>
        Assert.All(OfEveryContract(seed: 4), sample =>
        {
            for (var length = sample.Body.Length - 1; length > 0; length -= 1 + (length / 8))
            {
                var cut = sample.Body[..length];
                var standardRefuses = Record.Exception(() => sample.Standard.Descriptor.Parser.ParseFrom(cut)) is not null;
                Assert.Equal(standardRefuses, TryRead(sample.Name, cut) is null);
            }
        });

    [Fact]
    public void Scrambled_and_random_bodies_are_refused_or_read_in_bounded_memory()
    {
        var random = new Random(5);
        Assert.All(OfEveryContract(seed: 5), sample =>
        {
            for (var round = 0; round < 20; round++)
            {
                var body = round % 4 == 0 || sample.Body is [] ? new byte[random.Next(1, 40)] : sample.Body.ToArray();
                random.NextBytes(body.All(each => each == 0) ? body : body.AsSpan(random.Next(body.Length), 1));

                var before = GC.GetAllocatedBytesForCurrentThread();
                var read = TryRead(sample.Name, body);
                Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 100_000 + (50 * body.Length));
                if (read is not null) Assert.Equal(HexOf(read), HexOf(Read(sample.Name, MessageCodec.Write(read))));
            }
        });
    }

    [Fact]
    public void Threads_read_and_write_at_the_same_time()
    {
        var samples = OfEveryContract(seed: 6).ToList();
        Parallel.For(0, 8, _ => samples.ForEach(sample => Assert.Equal(sample.Body, MessageCodec.Write(Read(sample.Name, sample.Body)))));
    }

    [Fact]
    public void The_protocol_has_all_its_contracts_and_members() =>
        Assert.Equal((644, 2186), (Samples.Contracts.Count, Samples.Contracts.Sum(each => each.Fields.InDeclarationOrder().Count)));

    private static msg_base? TryRead(string contract, byte[] body)
    {
        try
        {
            return Read(contract, body);
        }
        catch (MessageFormatException)
        {
            return null;
        }
    }

    // Equal bytes alone would not show two members that are swapped in both directions.
    private static void AssertSameValue(object standard, object? ours)
    {
        switch (standard)
        {
            case IMessage message:
                foreach (var field in message.Descriptor.Fields.InDeclarationOrder())
                {
                    AssertSameValue(field.Accessor.GetValue(message), ours!.GetType().GetProperty(field.Name)!.GetValue(ours));
                }

                break;
            case IList list:
                Assert.Equal(list.Count, ((IList)ours!).Count);
                Assert.All(Enumerable.Range(0, list.Count), at => AssertSameValue(list[at]!, ((IList)ours)[at]));
                break;
            default:
                Assert.Equal(standard is ByteString bytes ? bytes.ToByteArray() : standard, ours);
                break;
        }
    }
}
