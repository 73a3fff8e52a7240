using System.Security.Cryptography;

namespace Tessaroon.Protocol.Tests;

public sealed class KeyExchangeTests
{
    private static readonly RSAKeyConfig Pair = RSACrypto.CreateRSAKey();

    [Fact]
    public void An_offer_is_169_bytes_with_exponent_3_and_its_answer_gives_the_servers_key()
    {
        var key = AESKeyConfig.CreateRandom();
        var offer = NetMsgEncoder.Encode(KeyExchange.Offer(Pair));
        var answer = NetMsgEncoder.Encode(KeyExchange.Answer(GameFrames.AfterType(offer), key));

        Assert.Matches("^000000A90100A0.{314}0201030101$", Convert.ToHexString(offer));
        Assert.Matches("^0000008503.{256}$", Convert.ToHexString(answer));
        Assert.Equal(key.Key, KeyExchange.ReadAnswer(GameFrames.AfterType(answer), Pair).Key);
    }

    [Theory]
    [InlineData(1, 0, 16, true)]
    [InlineData(1, 2, 24, true)]
    [InlineData(1, 3, 32, true)]
    [InlineData(1, 3, 16, false)]
    [InlineData(0, 1, 16, false)]
    public void An_answer_counts_only_with_a_whole_AES_key(byte algorithm, byte keyType, int size, bool counts)
    {
        var key = RandomNumberGenerator.GetBytes(size);
        var answer = RSACrypto.Encrypt([0, 2, (byte)'h', (byte)'i', algorithm, 0, (byte)(4 + size), 9, keyType, 0, 0, .. key], Pair);

        if (counts) Assert.Equal(key, KeyExchange.ReadAnswer(answer, Pair).Key);
        else Assert.Throws<FrameException>(() => KeyExchange.ReadAnswer(answer, Pair));
    }

    [Theory]
    [InlineData("")]
    [InlineData("FFFF0102")]
    [InlineData("00023000")]
    public void Noise_is_neither_offer_nor_answer(string noise)
    {
        Assert.Throws<FrameException>(() => KeyExchange.Answer(Convert.FromHexString(noise), AESKeyConfig.CreateRandom()));
        Assert.Throws<FrameException>(() => KeyExchange.ReadAnswer(Convert.FromHexString(noise), Pair));
    }

    [Fact]
    public void A_public_key_can_be_wrapped_for_the_server()
    {
        RSACrypto.ServerPublicKey = Convert.ToBase64String(Pair.PublicKeyBytes);
        var blocks = MsgBuilder.GetPublicKey().Chunk(128);

        Assert.Equal(MsgBuilder.clientRsaKeyConfig!.PublicKeyBytes, blocks.SelectMany(block => RSACrypto.Decrypt(block, Pair)));
    }
}
