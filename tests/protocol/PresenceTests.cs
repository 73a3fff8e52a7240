using msg;
using static Tessaroon.Protocol.Tests.Bodies;

namespace Tessaroon.Protocol.Tests;

public sealed class PresenceTests
{
    [Fact]
    public void A_partial_update_tells_no_gems_from_no_news()
    {
        var human = Read<DHuman>("30 00");
        Assert.Equal((0L, true, true), (human.diamond, human.diamondSpecified, human.ShouldSerializediamond()));
        Assert.Equal((0L, false, false), (human.food, human.foodSpecified, human.ShouldSerializefood()));
        Assert.Equal(("", false), (human.name, human.nameSpecified));
        Assert.Null(human.settings);
    }

    [Fact]
    public void Marking_a_member_as_specified_keeps_its_value_or_makes_it_empty()
    {
        var human = new DHuman { id = 7, idSpecified = true, nameSpecified = true, levelSpecified = true };
        Assert.Equal("08 07 12 00 28 00", HexOf(human));
    }

    [Fact]
    public void A_member_made_absent_forgets_its_value()
    {
        var human = new DHuman { id = 7, name = "Ada", country = "de", level = 3 };
        human.idSpecified = false;
        human.setName(null);
        human.Resetcountry();
        human.Resetlevel();
        Assert.Equal("", HexOf(human));
        Assert.Equal((0L, "", "", 0), (human.getId(), human.getName(), human.country, human.level));
    }

    [Fact]
    public void A_list_can_be_added_to_from_the_start()
    {
        var list = new DIntList();
        list.value.Add(4);
        Assert.Equal("08 04", HexOf(list));
    }
}
