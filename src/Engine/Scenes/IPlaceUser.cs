namespace Engine;

/// <summary>Follows a node that was put somewhere, itself or by a parent. May be told more than once for one move.</summary>
internal interface IPlaceUser
{
    void NodeMoved();
}
