/*
 * Lets one piece of code fill the same five player fields on any of the record classes listed
 * below. The members are set-only, so nothing can be read back through the interface.
 */
namespace Tessaroon.Protocol
{
    /// <summary>A record that shows a player to others.</summary>
    public interface IPlayerCard
    {
        string name { set; }
        string imageId { set; }
        long avatarInfo { set; }
        int level { set; }
        int medal { set; }
    }
}

namespace msg
{
    using Tessaroon.Protocol;

    public sealed partial class DLeagueMember : IPlayerCard;

    public sealed partial class DMatchInfo : IPlayerCard;

    public sealed partial class DPlayerInfo : IPlayerCard;

    public sealed partial class DWarGrid : IPlayerCard;

    public sealed partial class DZChatUserInfo : IPlayerCard;
}
