namespace Quorin.Tests;

public sealed class RoomNameTests
{
    [Fact]
    public void AWorldIsNamedAfterItsOwnerAndItsPlace()
    {
        var hash = AdditionalRPCs.HashLy("abc");
        Assert.Equal(2816549967, hash);
        Assert.Equal("ID28165499670301", LobbyController.GetInviteID(hash, 3, "eu"));
        Assert.Equal(3, LobbyController.GetSaveSlotIndexFromRoomName("ID281654996703"));
        Assert.Equal(-1, LobbyController.GetSaveSlotIndexFromRoomName("IDxx"));
    }

    [Theory]
    [InlineData("ID28165499670301", "ID281654996703", "eu")]
    [InlineData("ID12306", "ID123", "us")]
    [InlineData("ID1234", "", "")]
    [InlineData("ID12345", "", "")]
    [InlineData("ID2816549967O301", "", "")]
    [InlineData("", "", "")]
    public void ANumberTellsRoomAndRegion(string id, string room, string region)
    {
        Assert.Equal(room.Length > 0, LobbyController.HasInviteParamsInID(id, out var itsRoom, out var itsRegion));
        Assert.Equal((room, region), (itsRoom, itsRegion));
    }

    [Theory]
    [InlineData("quorin://x/invite?room_id=ID123&room_region=eu", "ID123", "eu")]
    [InlineData("/invite?room_id=ID1&room_region=eu&room_id=ID2&", "ID1", "eu")]
    [InlineData("/invite?room_region=eu&room_id=ID1", "", "")]
    [InlineData("ID12306", "", "")]
    [InlineData("quorin://x/invite?room_id=ID123&room_region=mars", "", "")]
    [InlineData("quorin://x/invite?room_id=ID12a&room_region=eu", "", "")]
    [InlineData("quorin://x/invite?room_id=PARTY1_2&room_region=eu", "", "")]
    public void ALinkTellsThemToo(string link, string room, string region)
    {
        LobbyController.HasInviteParams(link, out var itsRoom, out var itsRegion);
        Assert.Equal((room, region), (itsRoom, itsRegion));
    }
}
