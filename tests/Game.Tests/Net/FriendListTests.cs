using Quorin.UI.Windows;

namespace Quorin.Tests;

public sealed class FriendListTests
{
    const string File = "Saves/friendList?encrypt=true";

    [Fact]
    public void FriendsAreKeptOnceAndTheLastOneTakesTheFileAlong()
    {
        using var game = Playthrough.Start();
        var friends = FriendListController.Instance!;
        friends.AddFriend("marina");
        friends.AddFriend("marina");
        friends.AddFriend(7ul);
        Assert.Equal(["marina", ""], z_SaveStore.Load<List<FriendData>>(File).Select(friend => friend.UserId));

        friends.RemoveFriend(friends.Friends[0]);
        friends.RemoveFriend(friends.Friends[0]);
        Assert.False(z_SaveStore.Exists(File));
    }

    [Fact]
    public void AListThatCannotBeReadIsKeptAside()
    {
        using var game = Playthrough.Start();
        z_SaveStore.Save("[{\"UserId\":", File);
        Assert.Empty(StoredList.Load<FriendData>(File));
        StoredList.Save<FriendData>(File, []);
        Assert.Single(Directory.GetFiles(Path.Combine(Storage.Folder, "Saves"), "friendList.damaged*"));
    }

    [Fact]
    public void TheFourthKnockAtOneDoorIsOneTooMany()
    {
        using var game = Playthrough.Start();
        var push = PushNotificationsInit.Instance!;
        Assert.All(["A", "B", "A", "A", "A"], room => Assert.True(push.SendConnectionRequest("owner", room, "me")));
        Assert.False(push.SendConnectionRequest("owner", "A", "me"));
        Assert.False(push.SendConnectionRequest("owner", "B", "me"));
        game.Run(PushNotificationsInit.DefaultPushSendCooldown + 1);
        Assert.True(push.SendConnectionRequest("owner", "A", "me"));
    }

    [Theory]
    [InlineData("""{"notificationAction":"AcceptConnectionRequest","roomName":"ID12300","roomRegion":"eu"}""")]
    [InlineData("""{"notificationAction":"RejectConnectionRequest","roomName":"ID12300"}""")]
    [InlineData("""{"notificationAction":"ConnectionRequest","roomName":"ID12399","senderPlayerName":"x"}""")]
    [InlineData("""{"notificationAction":"InviteRequest","roomName":"../x","roomRegion":"eu"}""")]
    [InlineData("""{"notificationAction":"InviteRequest","roomName":"ID12300","roomRegion":"nowhere"}""")]
    public void WhatNobodyAskedForOpensNothing(string message)
    {
        using var game = Playthrough.Start();
        var push = new Postman();
        var before = Platform.Push;
        Platform.Push = push;
        try
        {
            new SceneObject("Push").Add<PushNotificationsInit>();
            push.Deliver(Json.Read<Dictionary<string, string>>(message)!);
            game.Run(2);
            Assert.False(game.Ui.ConnectionRequestPopup.isOpen || game.Ui.ConnectionRejectedPopup.isOpen || game.Ui.InviteRequestPopup.isOpen);
            Assert.Equal(NetState.Disconnected, Net.State);
        }
        finally
        {
            Platform.Push = before;
        }
    }

    sealed class Postman : IPush
    {
        public string UserId => "me";

        public event Action<IReadOnlyDictionary<string, string>>? Received;
        public event Action<string, IReadOnlyDictionary<string, string>>? Opened { add { } remove { } }

        public void Deliver(Dictionary<string, string> data)
        {
            data["senderId"] = "stranger";
            Received?.Invoke(data);
        }

        public void Send(PushMessage message) { }
    }
}
