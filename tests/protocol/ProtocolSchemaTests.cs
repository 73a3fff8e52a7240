using Tessaroon.Generator;

namespace Tessaroon.Protocol.Tests;

public sealed class ProtocolSchemaTests
{
    [Theory]
    [InlineData("message A {|optional int32 a = 1;|optional int32 b = 1;|}", "The tag 1 of A occurs twice")]
    [InlineData("message A { // id 5 CS|}|message B { // id 5 SC|}", "The id 5 occurs twice")]
    [InlineData("message A {|optional sint32 a = 1;|}", "unknown type sint32")]
    [InlineData("message A {|optional B b = 1;|}|message B {|repeated A a = 1;|}", "A contains itself")]
    [InlineData("message A {|repeated int32 a = 1 [packed = true];|}", "Line 2")]
    [InlineData("message A { // id 5|}", "Line 1")]
    [InlineData("message A {", "never closed")]
    public void A_schema_that_the_codec_cannot_carry_is_refused(string lines, string reason) =>
        Assert.Contains(reason, Assert.Throws<FormatException>(() => ProtocolSchema.Parse(lines.Split('|'))).Message);

    [Fact]
    public void Members_are_put_in_the_order_of_their_tags()
    {
        var contracts = ProtocolSchema.Parse(["message A {", "optional int32 b = 2;", "optional int32 a = 1;", "}"]);
        Assert.Equal(["a", "b"], contracts.Single().Members.Select(member => member.Name));
    }
}
